/*
 * Fills the card of one spell and turns presses on it into calls to the panel that made it. Both
 * Init overloads store the panel, let TrainCard draw the unit, and then set the card to available
 * or not. HideCard goes on top of that state, so it has to run after each UpdateData. Pressing
 * down starts the training and letting go reports its end.
 */
#include "base_ui/training/MagicCard_Train.h"

#include "base_ui/training/MagicTrainingUI.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"

using Conf::LangMappingKeys;

DESCRIBE(MagicCard_Train, TrainCard) {
  PARTS(m_LevelStars, m_BtnInfo);
  HANDLERS(OnPress);
}

void MagicCard_Train::Init(MagicTrainingUI* root, int id, int count, int cost,
                           Resource resourceType, int level, const std::string& name) {
  mMessageReceiver = root;
  ShowUnit(id, name);
  UpdateData(count, cost, resourceType, level);
}

void MagicCard_Train::Init(MagicTrainingUI* root, int id, int count, const std::string& name,
                           const std::string& requirementText, UnavailableReason reason) {
  mMessageReceiver = root;
  ShowUnit(id, name);
  // ShowUnit has just set the count to 0 and the text overload of UpdateData leaves it alone, so
  // the count is set between them.
  UpdateCount(count);
  UpdateData(requirementText, reason);
}

void MagicCard_Train::ShowLevel(int level) {
  // Level 3 with five stars lights indexes 0 to 2 and hides 3 and 4. A level above the number of
  // stars lights them all.
  for (int i = 0; i < m_LevelStars.size(); ++i) m_LevelStars[i]->active(i < level);
}

std::string MagicCard_Train::LevelLimit() const {
  const auto spell = Conf::MagicConfManager::Instance()->GetData(QELObjectID(mId));
  return text::format(LangMappingKeys::ITT_MAGIC_LEVEL_LIMIT(), {spell ? spell->alchemyLevel : 0});
}

void MagicCard_Train::HideCard() {
  const auto spell = Conf::MagicConfManager::Instance()->GetData(QELObjectID(mId));
  // Only a negative enable locks the card; a spell without a config row stays as it is.
  if (!spell || spell->enable >= 0) return;
  // An available card has to get a reason, or StartTrain would still train it. A reason that is
  // already there is kept.
  Show(mUnavailableReason == UnavailableReason::None ? UnavailableReason::LevelLimited
                                                     : mUnavailableReason);
  m_BtnInfo->active(false);
  m_RequirementText->text(LangMappingKeys::ITT_MAGIC_LOCK());
  if (auto* const touch = get<BoxCollider>()) touch->enabled(false);
}

// The release goes straight to the panel, so Init must have set one before.
void MagicCard_Train::OnPress(bool isDown) {
  if (isDown) {
    StartTrain();
  } else {
    mMessageReceiver->OnEndAddTrain(mId);
  }
}
