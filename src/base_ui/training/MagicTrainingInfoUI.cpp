/*
 * Fills the info page of one spell from three config rows: the spell itself, its upgrade at the
 * player's level and its upgrade at the highest level. Init clears the old rows, adds one for each
 * effect and one for the cost, sets the fixed labels and returns the title. The rows are copies of
 * m_InfoMessage, kept in mInfoMessageList, whose length also places the next one.
 */
#include "base_ui/training/MagicTrainingInfoUI.h"

#include "base/scene/HomeBase.h"
#include "base_ui/research/SpellEffects.h"
#include "base_ui/training/TrainingInfoUI.h"
#include "battle/units/FavoriteTarget.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "game/QELUtility.h"
#include "game/player/PlayerData.h"
#include "l10n/Labelled.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE(MagicTrainingInfoUI, Component) {
  PARTS(m_Avatar, m_DamageTypePrefix, m_DamageTypeValue, m_TargetTypePrefix, m_TargetTypeValue,
        m_TrainingTimePrefix, m_TrainingTimeValue, m_Intro, m_InfoMessage, m_InfoMessageRoot);
}

std::string MagicTrainingInfoUI::Init(int id) {
  const QELObjectID spell = QELObjectID(id);
  Conf::MagicConfManager& table = *Conf::MagicConfManager::Instance();
  const int level = player().GetSoldierLevel(id);
  const auto row = table.GetData(spell);
  const auto now = table.GetUpgradeData(spell, level);
  const auto most = table.GetUpgradeData(spell, table.GetMaxLevel(spell));
  // The old rows go before the check, so a spell without config doesn't show those of the spell
  // before. The caller then gets an empty title.
  destroy();
  if (!row || !now || !most) return "";
  m_Avatar->picture(row->name);
  // The size goes back to the picture's own before it is doubled; otherwise each Init would double
  // the last result.
  m_Avatar->naturalSize();
  m_Avatar->size(m_Avatar->size() * 2);
  for (const SpellEffect& effect : spellEffects(spell, level)) {
    AddRow(effect.icon, labelled(textOf(effect.key)) + text::shown(effect.now) + effect.unit,
           effect.now, effect.most);
  }
  // The cost is the last row. With a cost of 100 now and 250 at the highest level, it gets 100 and
  // 250 to compare.
  AddRow(QuvUIUtility::ConvertResourceType2Constant(now->trainingResource),
         labelled(textOf("ITT_TRAININGCOST")) + std::to_string(now->trainingCost),
         float(now->trainingCost), float(most->trainingCost));
  m_DamageTypePrefix->text(labelled(textOf("ITT_DAMAGETYPE")));
  // Damage type and targets are constants here, the same for each spell, and don't come from the
  // config rows.
  m_DamageTypeValue->text(QuvUIUtility::ConvertDamageType(DAMAGE_Area));
  m_TargetTypePrefix->text(labelled(textOf("ITT_TARGETTYPE")));
  m_TargetTypeValue->text(QuvUIUtility::ConvertTargetType(TARGETS_GroundAndAir));
  m_TrainingTimePrefix->text(labelled(textOf("ITT_TRAININGTIME")));
  // The time comes from the spell's own row, not from the upgrade row, so the player's level
  // doesn't select it.
  m_TrainingTimeValue->text(QELUtility::ConvertToString(row->trainingTime()));
  // The key is INTRO_ followed by the enum text, so a new spell needs a text under that key.
  m_Intro->text(LangMappingKeys::GetString("INTRO_" + enumText(spell)));
  return fmt::format("{} ({} {})", QuvUIUtility::ConvertSoldierName(row->name),
                     LangMappingKeys::ITT_LEVEL(), level);
}

void MagicTrainingInfoUI::AddRow(const std::string& icon, const std::string& text, float current,
                                 float max) {
  const Ref<TrainingInfoMessage> row =
      QuvUIUtility::CreateInstance(m_InfoMessage.get(), m_InfoMessageRoot.get());
  row->node().active(true);
  // The list doesn't hold the new row yet: the first lands at 0, the second at -55, the third at
  // -110. Adding it to the list first would move each one down a place.
  row->node().localPosition({0, -offset * float(mInfoMessageList.size()), 0});
  row->Init(icon, text, current, max);
  mInfoMessageList.push_back(row);
}

void MagicTrainingInfoUI::destroy() {
  // The list is emptied before the nodes go, so the next AddRow starts at the top again and a
  // second call finds nothing to do.
  for (const Ref<TrainingInfoMessage>& row : std::exchange(mInfoMessageList, {})) {
    if (row) row->node().destroy();
  }
}
