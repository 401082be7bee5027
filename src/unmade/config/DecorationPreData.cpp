/*
 * Registers the decorations and finds them by object id. The id of each is attached to its member
 * as a mark, and DecorationDict goes through the described fields to collect the marked ones, so
 * there is no list of lookups to keep as there is for the buildings. GetData and refresh both go
 * through DecorationDict, so either may be called first.
 */
#include "unmade/config/DecorationPreData.h"

#include "config/core/QuvIDAttribute.h"

// A decoration has the common building fields and adds only this one, with no list of levels.
DESCRIBE(DecorationBasePreData, BuildingBasePredefinedData) { FIELDS(sBuildCost); }

DESCRIBE(DecorationPreData, DataAsset) {
  FIELDS(diaoSu, kaiXuanMen, penQuan, romaZhu, flag01, flag02, flag03, flag04, flag05, flag06,
         flag07, flag08, flag09, flag10, flag11, flag12, flag13, flag14, flag15, flag16, flag17,
         flag18, flag19, flag20, flag21, flag22, flag23, letterA, letterB, letterC, letterD,
         letterE, letterF, letterG, letterH, letterI, letterJ, letterK, letterL, letterM, letterN,
         letterO, letterP, letterQ, letterR, letterS, letterT, letterU, letterV, letterW, letterX,
         letterY, letterZ, letterTotalCount);
  // Ties the member to the id under which DecorationDict files it: a lookup of DID_DiaoSu leads to
  // diaoSu. A new decoration needs its name in FIELDS and a mark here; without the mark it is
  // passed over.
  MARK(diaoSu, Conf::QuvIDAttribute{DID_DiaoSu});
  MARK(kaiXuanMen, Conf::QuvIDAttribute{DID_KaiXuanMen});
  MARK(penQuan, Conf::QuvIDAttribute{DID_PenQuan});
  MARK(romaZhu, Conf::QuvIDAttribute{DID_RomaZhu});
  MARK(flag01, Conf::QuvIDAttribute{DID_FLAG01});
  MARK(flag02, Conf::QuvIDAttribute{DID_FLAG02});
  MARK(flag03, Conf::QuvIDAttribute{DID_FLAG03});
  MARK(flag04, Conf::QuvIDAttribute{DID_FLAG04});
  MARK(flag05, Conf::QuvIDAttribute{DID_FLAG05});
  MARK(flag06, Conf::QuvIDAttribute{DID_FLAG06});
  MARK(flag07, Conf::QuvIDAttribute{DID_FLAG07});
  MARK(flag08, Conf::QuvIDAttribute{DID_FLAG08});
  MARK(flag09, Conf::QuvIDAttribute{DID_FLAG09});
  MARK(flag10, Conf::QuvIDAttribute{DID_FLAG10});
  MARK(flag11, Conf::QuvIDAttribute{DID_FLAG11});
  MARK(flag12, Conf::QuvIDAttribute{DID_FLAG12});
  MARK(flag13, Conf::QuvIDAttribute{DID_FLAG13});
  MARK(flag14, Conf::QuvIDAttribute{DID_FLAG14});
  MARK(flag15, Conf::QuvIDAttribute{DID_FLAG15});
  MARK(flag16, Conf::QuvIDAttribute{DID_FLAG16});
  MARK(flag17, Conf::QuvIDAttribute{DID_FLAG17});
  MARK(flag18, Conf::QuvIDAttribute{DID_FLAG18});
  MARK(flag19, Conf::QuvIDAttribute{DID_FLAG19});
  MARK(flag20, Conf::QuvIDAttribute{DID_FLAG20});
  MARK(flag21, Conf::QuvIDAttribute{DID_FLAG21});
  MARK(flag22, Conf::QuvIDAttribute{DID_FLAG22});
  MARK(flag23, Conf::QuvIDAttribute{DID_FLAG23});
  // The letters use the DID_CopperLetter ids. letterTotalCount, the last name in FIELDS, gets no
  // mark and so stays out of the dictionary.
  MARK(letterA, Conf::QuvIDAttribute{DID_CopperLetterA});
  MARK(letterB, Conf::QuvIDAttribute{DID_CopperLetterB});
  MARK(letterC, Conf::QuvIDAttribute{DID_CopperLetterC});
  MARK(letterD, Conf::QuvIDAttribute{DID_CopperLetterD});
  MARK(letterE, Conf::QuvIDAttribute{DID_CopperLetterE});
  MARK(letterF, Conf::QuvIDAttribute{DID_CopperLetterF});
  MARK(letterG, Conf::QuvIDAttribute{DID_CopperLetterG});
  MARK(letterH, Conf::QuvIDAttribute{DID_CopperLetterH});
  MARK(letterI, Conf::QuvIDAttribute{DID_CopperLetterI});
  MARK(letterJ, Conf::QuvIDAttribute{DID_CopperLetterJ});
  MARK(letterK, Conf::QuvIDAttribute{DID_CopperLetterK});
  MARK(letterL, Conf::QuvIDAttribute{DID_CopperLetterL});
  MARK(letterM, Conf::QuvIDAttribute{DID_CopperLetterM});
  MARK(letterN, Conf::QuvIDAttribute{DID_CopperLetterN});
  MARK(letterO, Conf::QuvIDAttribute{DID_CopperLetterO});
  MARK(letterP, Conf::QuvIDAttribute{DID_CopperLetterP});
  MARK(letterQ, Conf::QuvIDAttribute{DID_CopperLetterQ});
  MARK(letterR, Conf::QuvIDAttribute{DID_CopperLetterR});
  MARK(letterS, Conf::QuvIDAttribute{DID_CopperLetterS});
  MARK(letterT, Conf::QuvIDAttribute{DID_CopperLetterT});
  MARK(letterU, Conf::QuvIDAttribute{DID_CopperLetterU});
  MARK(letterV, Conf::QuvIDAttribute{DID_CopperLetterV});
  MARK(letterW, Conf::QuvIDAttribute{DID_CopperLetterW});
  MARK(letterX, Conf::QuvIDAttribute{DID_CopperLetterX});
  MARK(letterY, Conf::QuvIDAttribute{DID_CopperLetterY});
  MARK(letterZ, Conf::QuvIDAttribute{DID_CopperLetterZ});
}

const Dictionary<QELObjectID, DecorationBasePreData*>& DecorationPreData::DecorationDict() {
  // The fields are searched only once; later calls return the dictionary as it is.
  if (mDecorationDict.empty()) {
    for (const Field& field : typeOf<DecorationPreData>().fields) {
      // The mark is also what makes the cast below right: the field is taken for a
      // DecorationBasePreData without a check, so no member of another type may carry one.
      if (const auto* mark = field.marks.find<Conf::QuvIDAttribute>())
        mDecorationDict[mark->Uid] = static_cast<DecorationBasePreData*>(field.in(this));
    }
  }
  // The values are plain pointers that own nothing; they lead to the members of this object and
  // must not be used after it is gone.
  return mDecorationDict;
}

DecorationBasePreData* DecorationPreData::GetData(QELObjectID objectID) {
  return DecorationDict().get(objectID);
}

void DecorationPreData::refresh() {
  // Visits marked members only, and fills the dictionary if this is the first use.
  for (const auto& [id, decoration] : DecorationDict()) {
    decoration->refresh();
    // Set after the decoration has refreshed itself, so the id from the mark is the one that
    // stays.
    decoration->id = id;
  }
}
