/** Cities with an IATA code of their own, or with several airports: the code, then their airports. */
export const cityAirports = `
BJS PEK PKX
SHA SHA PVG
CTU CTU TFU
SIA XIY
ZYI ZYI WMT
DAX DZH
TPE TPE TSA
TYO HND NRT
OSA KIX ITM
NGO NGO NKM
SPK CTS OKD
SEL ICN GMP
ULN UBN
BKK BKK DMK
JKT CGK HLP
JOG JOG YIA
KUL KUL SZB
REP SAI REP
SIN SIN XSP
GOI GOI GOX
THR IKA THR
DXB DXB DWC
AMM AMM ADJ
BAK GYD
FRU BSZ FRU
KIV RMO KIV
IST IST SAW
ADA COV ADA
LON LHR LGW STN LTN LCY SEN
GLA GLA PIK
BFS BFS BHD
PAR CDG ORY BVA
MIL MXP LIN BGY
ROM FCO CIA
VCE VCE TSF
MOW SVO DME VKO ZIA
ULV ULV ULY
STO ARN BMA NYO VST
BUH OTP BBU
REK KEF RKV
TCI TFS TFN
IEV KBP IEV
WAW WAW WMI
CAI CAI SPX
ALY HBE ALY
CAS CMN
TIP MJI
DKR DSS
NBO NBO WIL
JNB JNB HLA
WDH WDH ERS
NYC JFK EWR LGA
CHI ORD MDW
WAS IAD DCA
HOU IAH HOU
DFW DFW DAL
DTT DTW
PHX PHX AZA
ORL MCO SFB
YTO YYZ YTZ
YMQ YUL YHU
MEX MEX NLU
SAO GRU CGH VCP
RIO GIG SDU
BHZ CNF PLU
BUE EZE AEP
MDE MDE EOH
SRZ VVI SRZ
BZE BZE TZA
PTY PTY PAC BLB
PBM PBM ORG
GEO GEO OGL
SLU UVF SLU
MEL MEL AVV
NOU NOU GEA`;

/** Airfields without flights for sale, which a package counts among the others. */
export const leftOut = `
BKV CBZ DFA LCS LFH LXI PFA WHN YEH YOK UKY KUJ JCN JSP MEB PAR XEX XGB JDP TNM DWO CEM
LKE BFI PDK CXH MRI LUK LCK SIG SYQ ILS KTP RML BAK MLW KTI DAX SPB SSB TCV`;

/** Airports with new flights, which the package does not know of yet. */
export const newlyServed = 'AHJ BFU TWC XNT SZH XRQ WZQ HSF APJ';

/** Airports whose clocks the package knows wrongly: the zone, then its airports. */
export const zonesOfAirports = `
America/Chihuahua CUU
America/Los_Angeles PSC
America/Punta_Arenas PUQ PNT
America/Santarem STM TMT
Asia/Barnaul BAX
Asia/Hovd HVD ULG ULZ LTI ULO
Asia/Jakarta MLG
Asia/Makassar TJG MXB
Asia/Pontianak NPO PSU SQG TBM
Asia/Sakhalin DEE EKS NGK
Asia/Tomsk TOF
Asia/Yakutsk ULK
Australia/Hobart BWT
Pacific/Bougainville KIE
Pacific/Galapagos IBB
Pacific/Tahiti NIU RMT`;
