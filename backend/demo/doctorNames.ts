/**
 * Supplies lists of first and family names, and the regional language of each state. The names are
 * written as blocks of text that `words` cuts into arrays once, when the module loads. Trimming
 * comes first, or the line breaks at both ends of a block would add an empty name at the start and
 * the end. Any run of white space separates, so lines may be wrapped freely, but a name of two
 * words would become two names.
 */
const words = (text: string) => text.trim().split(/\s+/);

export const womensNames = words(`
  Aditi Ananya Anjali Aparna Bhavana Deepa Divya Fatima Gayatri Hema Indira Ishita Jyoti Kavita Keerthi Lakshmi
  Leela Madhavi Manjula Meenakshi Nandini Neha Nisha Padma Pallavi Pooja Preeti Priya Radhika Rekha Revathi Ritu
  Sandhya Sarita Shalini Shruti Sneha Sunita Swati Tanvi Uma Vandana Vidya Yamini Zoya
`);

export const mensNames = words(`
  Aakash Abhinav Ajay Amit Anand Arjun Ashok Balaji Chetan Dinesh Faisal Ganesh Girish Harish Imran Jagdish Karthik
  Kiran Lokesh Mahesh Manoj Mohan Naveen Nikhil Nitin Prakash Prashant Rahul Rajesh Ramesh Ravi Sachin Sameer Sanjay
  Satish Shankar Srinivas Sunil Suresh Tarun Uday Varun Vijay Vikram Vinod
`);

export const familyNames = words(`
  Agarwal Ahmed Bajaj Banerjee Bhat Bose Chandra Chatterjee Chauhan Das Desai Deshpande Dixit Fernandes Ghosh Gowda
  Gupta Hegde Iyengar Iyer Jain Joshi Kamath Kapoor Khan Kulkarni Kumar Malhotra Mehta Menon Mishra Mukherjee Murthy
  Naidu Nair Pai Patel Patil Pillai Prasad Raghavan Rajan Rao Reddy Saxena Sen Shah Sharma Shetty Singh Sinha
  Subramanian Thomas Varma Venkatesh Verma Yadav
`);

/** What is spoken, by state, besides English and Hindi. */
export const languagesByState: Record<string, string> = {
  Telangana: 'Telugu',
  'Andhra Pradesh': 'Telugu',
  Karnataka: 'Kannada',
  'Tamil Nadu': 'Tamil',
  Maharashtra: 'Marathi',
  Delhi: 'Punjabi',
  Haryana: 'Punjabi',
  'Uttar Pradesh': 'Urdu',
  'West Bengal': 'Bengali',
  Gujarat: 'Gujarati',
  Kerala: 'Malayalam',
  Rajasthan: 'Urdu',
};
