/*
 * Describes the temple panel and its info entry to the engine; the panel lists the entry's prefab
 * and parent among its parts.
 */
#include "base_ui/TempleUI.h"

DESCRIBE(TempleInfoUI, Component) {
  PARTS(tmID, templeData, magicName, magicLevel, magicInfo, magicCDTime, magicConstantTime,
        offerNum, magicIcon, CDTime, ConstantTime, offerFood, offerDimond, clearCD);
}

void TempleInfoUI::Init(int /*templeMagicID*/) { NOT_BUILT(); }

DESCRIBE(TempleUI, Component) { PARTS(magicList, TempleInfoPrefab, InfoParent); }

void TempleUI::onStart() { NOT_BUILT(); }
