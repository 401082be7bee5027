// Decorations as the program brings them along, the older source beside the table.
#pragma once

#include "unmade/config/BuildingPredefinedData.h"

enum QELObjectID : int;

struct DecorationBasePreData : BuildingBasePredefinedData {
  int sBuildCost = 0;  // as it stands in the file

  int buildCost() const { return mBuildCost; }
  void refresh() { mBuildCost = sBuildCost; }

 private:
  int mBuildCost = 0;
  DESCRIBED(DecorationBasePreData)
};

struct DecorationPreData : DataAsset {
  // Their marks say which decoration each one is.
  DecorationBasePreData diaoSu, kaiXuanMen, penQuan, romaZhu;
  DecorationBasePreData flag01, flag02, flag03, flag04, flag05, flag06, flag07, flag08, flag09,
      flag10, flag11, flag12, flag13, flag14, flag15, flag16, flag17, flag18, flag19, flag20,
      flag21, flag22, flag23;
  DecorationBasePreData letterA, letterB, letterC, letterD, letterE, letterF, letterG, letterH,
      letterI, letterJ, letterK, letterL, letterM, letterN, letterO, letterP, letterQ, letterR,
      letterS, letterT, letterU, letterV, letterW, letterX, letterY, letterZ;
  int letterTotalCount = 0;

  const Dictionary<QELObjectID, DecorationBasePreData*>& DecorationDict();
  DecorationBasePreData* GetData(QELObjectID objectID);
  void refresh();  // costs and ids of all

 private:
  Dictionary<QELObjectID, DecorationBasePreData*> mDecorationDict;
  DESCRIBED(DecorationPreData)
};
