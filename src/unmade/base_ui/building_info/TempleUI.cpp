/*
 * Builds the temple's row of magic entries. TempleUI creates one copy of the prefab for each id in
 * magicList, places it and calls Init, which derives the text keys from the id and fills the name
 * and description.
 */
#include "unmade/base_ui/building_info/TempleUI.h"

#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "game/QELUtility.h"
#include "game/objects/QELObjectID.h"
#include "l10n/LangMappingKeys.h"
#include "unmade/config/TemplePreData.h"

DESCRIBE(TempleInfoUI, Component) {
  PARTS(tmID, templeData, magicName, magicLevel, magicInfo, magicCDTime, magicConstantTime,
        offerNum, magicIcon, CDTime, ConstantTime, offerFood, offerDimond, clearCD);
}

void TempleInfoUI::Init(int templeMagicID) {
  templeData = QELUtility::GetTemplePreData();
  const std::string id = enumText(QELObjectID(templeMagicID));
  // The prefix is swapped before the key is put in capitals: TMID_Rain with "TMP_NAME_" becomes
  // TMP_NAME_RAIN.
  const auto word = [&](const char* prefix) {
    return Conf::LangMappingKeys::GetString(text::upper(text::replace(id, "TMID_", prefix)));
  };
  magicName->text(word("TMP_NAME_"));
  magicInfo->text(word("TMP_INFO_"));
}

DESCRIBE(TempleUI, Component) { PARTS(magicList, TempleInfoPrefab, InfoParent); }

void TempleUI::onStart() {
  constexpr float width = 225;
  for (int i = 0; i < magicList.size(); ++i) {
    Node* const entry = Node::instantiate(TempleInfoPrefab.get(), InfoParent.get());
    entry->localScale(Vec3::one());
    // Entries stand 225 apart from the parent's origin, so the third is at 450.
    entry->localPosition({width * float(i), 0, 0});
    // The prefab must carry a TempleInfoUI, as Init is called on it at once.
    infoList.push_back(entry->get<TempleInfoUI>());
    infoList.back()->Init(magicList[i]);
  }
}
