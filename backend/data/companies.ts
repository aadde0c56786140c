/*
 * Makes up companies and people from short word lists through the Random passed in, and derives
 * email and web addresses from the names through one shared slug.
 */
import type { Random } from './random';

const FAMILIES = ['Sharma', 'Patel', 'Reddy', 'Iyer', 'Deshmukh', 'Khan', 'Das', 'Gill'] as const;
const FIRST_NAMES = ['Anil', 'Meera', 'Sanjay', 'Farah', 'Vikram', 'Lakshmi', 'Joseph'] as const;
const TRADES = ['Constructions', 'Infra Projects', 'Engineers', 'Builders', 'Enterprises'] as const;

/** The name under which a company bids. */
export const contractorName = (company: string): string => `M/s ${company}`;

export const companyName = (random: Random, city: string): string =>
  `${random.pick(FAMILIES)} ${random.pick(TRADES)} ${city}`;

export const personName = (random: Random): string =>
  `${random.pick(FIRST_NAMES)} ${random.pick(FAMILIES)}`;

export const indianMobile = (random: Random): string => `98${random.int(10000000, 99999999)}`;

/**
 * Each run of other characters becomes one hyphen: "Patel Builders New Delhi" gives
 * "patel-builders-new-delhi", which emailOf then writes with dots.
 */
const slug = (name: string): string => name.toLowerCase().replace(/[^a-z0-9]+/g, '-');

export const emailOf = (name: string): string => `${slug(name).replaceAll('-', '.')}@example.com`;

export const websiteOf = (name: string): string => `www.${slug(name)}.example`;
