/*
 * Fills the panel for a spell, whose effects differ from one spell to the next, so its rows are
 * made at run time. Init reads the table rows of the current, next and highest level, removes the
 * old rows, and adds one for each effect and a last one for the training cost. AddRow places a row
 * by the number already in mInfoMessageList, so the list has to be emptied before each new fill.
 */
#include "base_ui/research/ResearchMagicInfoUI.h"

#include "base/scene/HomeBase.h"
#include "base_ui/research/SpellEffects.h"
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
#include "ui/windows/QuvUIUtility.h"

DESCRIBE(ResearchInfoMessage, Component) { PARTS(m_Icon, m_Text, m_Progress, m_ImproveProgress); }

void ResearchInfoMessage::Init(const std::string& iconName, const std::string& info,
                               float currValue, float nextValue, float maxValue) {
  m_Text->text(info);
  // Both bars use one scale: 40 now and 50 next of 80 give 0.5 and 0.625. Without a positive
  // maximum they stay empty.
  m_Progress->fill(maxValue > 0 ? currValue / maxValue : 0);
  m_ImproveProgress->fill(maxValue > 0 ? nextValue / maxValue : 0);
  m_Icon->picture(iconName);
  m_Icon->size({53, 53});
}

void ResearchMagicInfoUI::Init(int id, int upgradeCost) {
  const QELObjectID spell = QELObjectID(id);
  Conf::MagicConfManager& table = *Conf::MagicConfManager::Instance();
  const int level = player().GetSoldierLevel(id), highest = table.GetMaxLevel(spell);
  const auto row = table.GetData(spell);
  const auto now = table.GetUpgradeData(spell, level);
  // At the highest level the next row is the current one again, so gains come out as 0. The inner
  // max keeps the upper bound from falling below 1 when the table knows no levels.
  const auto next = table.GetUpgradeData(spell, num::clamp(level + 1, 1, std::max(highest, 1)));
  const auto most = table.GetUpgradeData(spell, highest);
  // Comes before the check, so a spell with missing data doesn't show the rows of the one before.
  destroy();
  if (!row || !now || !next || !most) return;
  m_Avatar->picture(row->name);
  m_Avatar->naturalSize();
  // Doubles the natural size set just above; without that reset, each further call would double
  // the picture again.
  m_Avatar->size(m_Avatar->size() * 2);
  for (const SpellEffect& effect : spellEffects(spell, level)) {
    std::string text = labelled(textOf(effect.key)) + text::shown(effect.now);
    // An effect that stays the same shows its value alone. One going from 10 to 12 reads 10+2,
    // with the unit after the gain.
    if (effect.grows) text += "+" + text::shown(effect.next - effect.now);
    AddRow(effect.icon, text + effect.unit, effect.now, effect.next, effect.most);
  }
  AddRow(QuvUIUtility::ConvertResourceType2Constant(now->trainingResource),
         fmt::format("{}{}+{}", labelled(textOf("ITT_TRAININGCOST")), now->trainingCost,
                     next->trainingCost - now->trainingCost),
         float(now->trainingCost), float(next->trainingCost), float(most->trainingCost));
  m_DamageTypePrefix->text(labelled(textOf("ITT_DAMAGETYPE")));
  // Damage type and targets are fixed here, the same for each spell.
  m_DamageTypeValue->text(QuvUIUtility::ConvertDamageType(DAMAGE_Area));
  m_TargetTypePrefix->text(labelled(textOf("ITT_TARGETTYPE")));
  m_TargetTypeValue->text(QuvUIUtility::ConvertTargetType(TARGETS_GroundAndAir));
  m_TrainingTimePrefix->text(labelled(textOf("ITT_TRAININGTIME")));
  m_TrainingTimeValue->text(QELUtility::ConvertToString(row->trainingTime()));
  m_ResearchIcon->picture(QuvUIUtility::ConvertResourceType2Constant(now->upgradeResource));
  m_ResearchCost->text(std::to_string(upgradeCost));
  m_UpgradeTimeValue->text(QELUtility::ConvertToString(now->upgradeTimeDay, now->upgradeTimeHour,
                                                       now->upgradeTimeMinute, 0));
}

void ResearchMagicInfoUI::AddRow(const std::string& iconName, const std::string& info,
                                 float currValue, float nextValue, float maxValue) {
  const Ref<ResearchInfoMessage> row =
      QuvUIUtility::CreateInstance(m_InfoMessagePrefab.get(), m_InfoMessageRoot.get());
  row->node().active(true);
  // The row isn't in the list yet, hence the 1: the first stands at -55, the second at -110.
  row->node().localPosition({0, -offset * float(mInfoMessageList.size() + 1), 0});
  row->Init(iconName, info, currValue, nextValue, maxValue);
  mInfoMessageList.push_back(row);
}

void ResearchMagicInfoUI::destroy() {
  // The list is emptied before the nodes go, so it never holds rows that are being destroyed.
  for (const Ref<ResearchInfoMessage>& row : std::exchange(mInfoMessageList, {})) {
    if (row) row->node().destroy();
  }
}

DESCRIBE(ResearchMagicInfoUI, Component) {
  PARTS(m_Avatar, m_DamageTypePrefix, m_DamageTypeValue, m_TargetTypePrefix, m_TargetTypeValue,
        m_TrainingTimePrefix, m_TrainingTimeValue, m_ResearchIcon, m_ResearchCost,
        m_UpgradeTimeValue, m_InfoMessagePrefab, m_InfoMessageRoot);
}
