// Visits all computer bases, brings walls up to their town center, and saves a picture of each
// below the data folder: NpcPictures/Town7/Npc_Tlv7_Plv23_900007.png. Whoever runs it
// (ToolsWindow) tells it when a base that it has asked for stands.
#pragma once

#include "engine/object/Component.h"

class MakeNpcPics : public Component {
 public:
  static Ref<MakeNpcPics> instance();
  // Holds a folder for each level of the town center, which must exist.
  static std::string folder();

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
