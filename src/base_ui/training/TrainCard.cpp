/*
 * Holds what the cards for troops and spells have in common: drawing the unit, switching between
 * available and unavailable, and starting the training. Show records the reason and StartTrain
 * reads it again, so what the player sees and what a press does agree. Derived cards supply the
 * stars and the texts for refusals.
 */
#include "base_ui/training/TrainCard.h"

#include "base_ui/training/TrainingPanel.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "tutorial/TutRoot.h"
#include "ui/windows/QuvUIUtility.h"

DESCRIBE_ENUM(UnavailableReason) { MEMBERS(None, NoSpace, LevelLimited); }

DESCRIBE(TrainCard, Component) {
  PARTS(m_Count, m_Cost, m_RequirementText, m_Icon, m_ResourceIcon, m_Background, m_EnabledUIRoot,
        m_DisabledUIRoot);
  HANDLERS(OnInfoClick);
}

void TrainCard::ShowUnit(int id, const std::string& name) {
  mId = id;
  m_Icon->picture(name);
  m_Icon->naturalSize();
  // Clears the count of the unit shown before, so callers set their own count after this.
  UpdateCount(0);
}

void TrainCard::UpdateData(int count, int cost, Resource resourceType, int level) {
  Show(UnavailableReason::None);
  UpdateCount(count);
  m_Cost->text(std::to_string(cost));
  m_ResourceIcon->picture(QuvUIUtility::ConvertResourceType2Constant(resourceType));
  ShowLevel(level);
}

// Leaves the count, price and stars as they were.
void TrainCard::UpdateData(const std::string& requirementText, UnavailableReason reason) {
  Show(reason);
  m_RequirementText->text(requirementText);
}

// Exactly one of the two roots is active afterwards. Icon and background turn grey together, and
// the icon also fades to 0.3 alpha.
void TrainCard::Show(UnavailableReason reason) {
  mUnavailableReason = reason;
  const bool available = reason == UnavailableReason::None;
  m_EnabledUIRoot->active(available);
  m_DisabledUIRoot->active(!available);
  m_Icon->grey = m_Background->grey = available ? 0 : 1;
  m_Icon->color = available ? sNormalColor : sDisabledColor;
}

void TrainCard::UpdateCount(int count) {
  // A count of 0 is hidden although its text becomes X0; a count of 3 shows X3.
  m_Count->node().active(count >= 1);
  m_Count->text(fmt::format("X{}", count));
}

// The reason is checked before the receiver, so a card without a panel still explains why it can't
// train.
void TrainCard::StartTrain() {
  if (mUnavailableReason == UnavailableReason::LevelLimited) {
    showRedTip(LevelLimit());
  } else if (mUnavailableReason == UnavailableReason::NoSpace) {
    showRedTip(Conf::LangMappingKeys::GetString(NoSpaceText()));
  } else if (mMessageReceiver) {
    // The panel learns which card begins before it is asked to train the unit.
    mMessageReceiver->OnBeginAddTrain(this);
    mMessageReceiver->OnTrain(mId);
  }
}

void TrainCard::OnInfoClick() {
  // During the tutorial the info button does nothing.
  if (!TutRoot::sTutorialMode() && mMessageReceiver) mMessageReceiver->OnInfoClick(mId);
}
