/** Smaller towns by state, which publish less than the cities beside them. */
const TOWNS: { readonly [state: string]: string | undefined } = {
  Maharashtra:
    'Thane, Kalyan, Vasai, Navi Mumbai, Aurangabad, Amravati, Akola, Jalgaon, Latur, ' +
    'Dhule, Ahmednagar, Chandrapur, Parbhani, Jalna, Nanded, Sangli, Satara, Ratnagiri, ' +
    'Yavatmal, Wardha, Gondia, Beed, Osmanabad, Malegaon, Baramati, Pandharpur, ' +
    'Ichalkaranji, Panvel, Alibag, Buldhana, Washim, Hingoli, Bhandara, Gadchiroli, ' +
    'Nandurbar, Karad',
  'Uttar Pradesh':
    'Varanasi, Ghaziabad, Noida, Meerut, Bareilly, Aligarh, Moradabad, Saharanpur, ' +
    'Gorakhpur, Firozabad, Mathura, Ayodhya, Rampur, Shahjahanpur, Muzaffarnagar, Etawah, ' +
    'Mirzapur, Bulandshahr, Sambhal, Amroha, Hardoi, Fatehpur, Raebareli, Sitapur, ' +
    'Bahraich, Unnao, Lakhimpur, Hathras, Banda, Pilibhit, Barabanki, Azamgarh, Ballia, ' +
    'Basti, Deoria, Ghazipur, Jaunpur, Sultanpur, Lalitpur, Mainpuri',
  'Tamil Nadu':
    'Tirunelveli, Erode, Vellore, Thoothukudi, Dindigul, Thanjavur, Hosur, Nagercoil, ' +
    'Kanchipuram, Karur, Kumbakonam, Cuddalore, Tiruppur, Sivakasi, Pudukkottai, Ambur, ' +
    'Pollachi, Rajapalayam, Udhagamandalam, Villupuram, Krishnagiri, Dharmapuri, Namakkal, ' +
    'Perambalur, Ariyalur, Ramanathapuram, Theni, Tiruvannamalai, Virudhunagar, ' +
    'Nagapattinam',
  Gujarat:
    'Jamnagar, Junagadh, Gandhinagar, Anand, Nadiad, Morbi, Surendranagar, Bharuch, ' +
    'Navsari, Valsad, Vapi, Porbandar, Godhra, Patan, Mehsana, Palanpur, Veraval, Bhuj, ' +
    'Gandhidham, Amreli, Botad, Dahod, Himmatnagar, Modasa, Vyara, Rajpipla, Dwarka',
  Karnataka:
    'Kalaburagi, Davanagere, Ballari, Vijayapura, Shivamogga, Tumakuru, Raichur, Bidar, ' +
    'Hosapete, Hassan, Udupi, Chitradurga, Kolar, Mandya, Chikkamagaluru, Gadag, Bagalkot, ' +
    'Karwar, Madikeri, Ramanagara, Chamarajanagar, Haveri, Koppal, Yadgir, Sirsi',
  Rajasthan:
    'Kota, Bhilwara, Alwar, Bharatpur, Sikar, Pali, Sri Ganganagar, Tonk, Kishangarh, ' +
    'Beawar, Hanumangarh, Dholpur, Sawai Madhopur, Churu, Jhunjhunu, Baran, Chittorgarh, ' +
    'Nagaur, Bundi, Banswara, Barmer, Jaisalmer, Jalore, Sirohi, Dungarpur, Rajsamand, ' +
    'Dausa, Karauli, Jhalawar',
  'Madhya Pradesh':
    'Sagar, Dewas, Satna, Ratlam, Rewa, Katni, Singrauli, Burhanpur, Khandwa, Bhind, ' +
    'Chhindwara, Guna, Shivpuri, Vidisha, Chhatarpur, Damoh, Mandsaur, Khargone, Neemuch, ' +
    'Pithampur, Hoshangabad, Itarsi, Sehore, Betul, Seoni, Datia, Morena, Shahdol, ' +
    'Balaghat, Panna, Jhabua',
  'West Bengal':
    'Bardhaman, Malda, Baharampur, Habra, Kharagpur, Shantipur, Haldia, Raiganj, ' +
    'Krishnanagar, Medinipur, Jalpaiguri, Balurghat, Bankura, Darjeeling, Alipurduar, ' +
    'Purulia, Cooch Behar, Kalimpong, Bolpur, Serampore, Barasat, Kalyani',
  Telangana:
    'Khammam, Ramagundam, Mahbubnagar, Nalgonda, Adilabad, Suryapet, Siddipet, ' +
    'Miryalaguda, Jagtial, Mancherial, Kothagudem, Sangareddy, Kamareddy, Medak, ' +
    'Wanaparthy, Vikarabad, Bhongir, Jangaon, Nirmal',
  'Andhra Pradesh':
    'Nellore, Kurnool, Rajahmundry, Kakinada, Kadapa, Anantapur, Vizianagaram, Eluru, ' +
    'Ongole, Nandyal, Machilipatnam, Adoni, Tenali, Chittoor, Hindupur, Proddatur, ' +
    'Bhimavaram, Madanapalle, Guntakal, Srikakulam, Amaravati, Narasaraopet, ' +
    'Tadepalligudem, Chirala',
  Kerala:
    'Kollam, Alappuzha, Palakkad, Malappuram, Kannur, Kottayam, Kasaragod, Pathanamthitta, ' +
    'Thodupuzha, Kalpetta, Ponnani, Vadakara, Kayamkulam, Guruvayur, Punalur, Aluva, ' +
    'Perinthalmanna, Taliparamba',
  Bihar:
    'Purnia, Darbhanga, Arrah, Begusarai, Katihar, Munger, Chhapra, Saharsa, Sasaram, ' +
    'Hajipur, Dehri, Siwan, Motihari, Nawada, Bagaha, Buxar, Kishanganj, Sitamarhi, ' +
    'Jamalpur, Jehanabad, Aurangabad, Madhubani, Samastipur, Gopalganj, Supaul, Araria, ' +
    'Bettiah, Lakhisarai',
  Odisha:
    'Berhampur, Puri, Balasore, Bhadrak, Baripada, Jharsuguda, Jeypore, Angul, Dhenkanal, ' +
    'Bargarh, Paradip, Rayagada, Bhawanipatna, Koraput, Keonjhar, Jajpur, Kendrapara, ' +
    'Sundargarh, Phulbani, Balangir, Nabarangpur, Malkangiri',
  Punjab:
    'Bathinda, SAS Nagar, Hoshiarpur, Batala, Pathankot, Moga, Abohar, Malerkotla, Khanna, ' +
    'Phagwara, Muktsar, Barnala, Firozpur, Kapurthala, Sangrur, Rupnagar, Faridkot, ' +
    'Fazilka, Gurdaspur, Mansa, Tarn Taran',
  Haryana:
    'Rohtak, Karnal, Sonipat, Yamunanagar, Panchkula, Bhiwani, Ambala, Sirsa, Bahadurgarh, ' +
    'Jind, Thanesar, Kaithal, Rewari, Palwal, Narnaul, Fatehabad, Jhajjar, Hansi, ' +
    'Charkhi Dadri, Nuh',
  Jharkhand:
    'Deoghar, Phusro, Hazaribagh, Giridih, Ramgarh, Medininagar, Chirkunda, Chaibasa, ' +
    'Dumka, Godda, Sahibganj, Pakur, Gumla, Lohardaga, Simdega, Khunti, Chatra, Koderma, ' +
    'Latehar, Jamtara',
  Chhattisgarh:
    'Rajnandgaon, Raigarh, Jagdalpur, Ambikapur, Dhamtari, Mahasamund, Kanker, Kawardha, ' +
    'Durg, Janjgir, Kondagaon, Dantewada, Bijapur, Jashpur, Bemetara, Balod, Mungeli',
  Assam:
    'Nagaon, Tinsukia, Tezpur, Bongaigaon, Dhubri, Diphu, North Lakhimpur, Karimganj, ' +
    'Sivasagar, Goalpara, Barpeta, Golaghat, Haflong, Hailakandi, Kokrajhar, Mangaldoi, ' +
    'Nalbari, Morigaon',
  Uttarakhand:
    'Roorkee, Kashipur, Rudrapur, Pithoragarh, Almora, Nainital, Mussoorie, Kotdwar, ' +
    'Pauri, Srinagar, Ramnagar, Tehri, Uttarkashi, Chamoli, Bageshwar, Champawat',
  'Himachal Pradesh':
    'Palampur, Baddi, Nahan, Kullu, Manali, Chamba, Una, Hamirpur, Bilaspur, Sundernagar, ' +
    'Paonta Sahib, Rampur, Keylong, Reckong Peo, Kangra',
  'Jammu and Kashmir':
    'Udhampur, Kathua, Sopore, Kupwara, Pulwama, Shopian, Poonch, Rajouri, Doda, Kishtwar, ' +
    'Ramban, Reasi, Samba, Ganderbal, Bandipora, Budgam',
  Delhi:
    'Karol Bagh, Shahdara, Narela, Najafgarh, Saket, Vasant Kunj, Pitampura, Janakpuri, ' +
    'Okhla, Mayur Vihar',
  Goa: 'Mapusa, Ponda, Bicholim, Curchorem, Valpoi, Canacona, Quepem, Sanguem, Pernem',
  Tripura: 'Kailasahar, Belonia, Khowai, Ambassa, Teliamura, Sabroom, Bishalgarh',
  Meghalaya: 'Nongstoin, Nongpoh, Williamnagar, Baghmara, Resubelpara, Mawkyrwat',
  Manipur: 'Bishnupur, Ukhrul, Senapati, Tamenglong, Chandel, Kakching, Moreh',
  Nagaland: 'Tuensang, Wokha, Mon, Zunheboto, Phek, Longleng, Kiphire, Peren',
  Mizoram: 'Champhai, Kolasib, Serchhip, Saiha, Lawngtlai, Mamit',
  'Arunachal Pradesh':
    'Naharlagun, Ziro, Bomdila, Tezu, Aalo, Roing, Khonsa, Daporijo, Changlang, Seppa',
  Sikkim: 'Mangan, Rangpo, Jorethang, Singtam, Soreng',
  Puducherry: 'Mahe, Yanam, Ozhukarai, Villianur',
  'Andaman and Nicobar Islands': 'Car Nicobar, Mayabunder, Rangat, Campbell Bay',
};

/**
 * A state that the table lacks gives an empty list, not an error, so a misspelt name shows up only
 * as missing towns; case and spaces have to match the key exactly. Puducherry gives four names,
 * Goa nine. The split needs a comma and one space between names, also where a text runs over
 * several lines: a piece that ended without them would fuse its last town with the next one. A
 * name does not identify a town by itself, since Aurangabad stands under both Maharashtra and
 * Bihar, and Rampur under two states as well, so keep the state beside it.
 */
export const townsOf = (state: string): readonly string[] => TOWNS[state]?.split(', ') ?? [];
