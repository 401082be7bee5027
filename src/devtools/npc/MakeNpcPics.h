// Visits all computer bases and saves a picture of each.
#pragma once

#include "engine/object/Component.h"

class MakeNpcPics : public Component {
 public:
  static Ref<MakeNpcPics> instance();

  Action takeScreenShotDelegate;

  void MakePics();
  void SetWallGap(int gap) { mGapOfWall = gap; }

 private:
  std::vector<std::string> uidList;
  int listIndex = 0;
  std::string curUid;
  int mGapOfWall = 0;  // levels that a wall may lag behind the town centre

  Routine getNpcUids();
  void GetNextUid();
  void TakeScreenshot();
  void FixedWallLevels();
  void SaveScreenshot();
  DESCRIBED(MakeNpcPics)
};
