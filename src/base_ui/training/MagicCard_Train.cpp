#include "base_ui/training/MagicCard_Train.h"

#include "base_ui/training/MagicTrainingUI.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/camera/Collider.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"
#include "net/SnsGlobal.h"
#include "tutorial/TutRoot.h"
#include "ui/PopupTips.h"
#include "ui/QuvUIUtility.h"

using Conf::LangMappingKeys;

DESCRIBE_ENUM(UnavailableReason) { MEMBERS(None, NoSpace, LevelLimited); }

DESCRIBE(MagicCard_Train, Component) {
  PARTS(m_Count, m_Cost, m_RequirementText, m_LevelStars, m_Icon, m_ResourceIcon, m_Background,
        m_EnabledUIRoot, m_DisabledUIRoot, m_BtnInfo);
  HANDLERS(OnPress, OnInfoClick);
}

void MagicCard_Train::Init(MagicTrainingUI* root, int id, int count, int cost,
                           Resource resourceType, int level, const std::string& name) {
  ShowSpell(root, id, name);
  UpdateData(count, cost, resourceType, level);
}

void MagicCard_Train::Init(MagicTrainingUI* root, int id, int count, const std::string& name,
                           const std::string& requirementText, UnavailableReason reason) {
  ShowSpell(root, id, name);
  UpdateCount(count);
  UpdateData(requirementText, reason);
}

void MagicCard_Train::ShowSpell(MagicTrainingUI* root, int id, const std::string& name) {
  mMessageReceiver = root;
  mId = id;
  m_Icon->picture(name);
  m_Icon->naturalSize();
}

void MagicCard_Train::Show(UnavailableReason reason) {
  mUnavailableReason = reason;
  const bool available = reason == UnavailableReason::None;
  m_EnabledUIRoot->active(available);
  m_DisabledUIRoot->active(!available);
  m_Icon->grey = m_Background->grey = available ? 0 : 1;
  m_Icon->color = available ? sNormalColor : sDisabledColor;
}

void MagicCard_Train::UpdateData(int count, int cost, Resource resourceType, int level) {
  Show(UnavailableReason::None);
  UpdateCount(count);
  m_Cost->text(std::to_string(cost));
  m_ResourceIcon->picture(QuvUIUtility::ConvertResourceType2Constant(resourceType));
  for (int i = 0; i < m_LevelStars.size(); ++i) m_LevelStars[i]->active(i < level);
}

void MagicCard_Train::UpdateData(const std::string& requirementText, UnavailableReason reason) {
  Show(reason);
  m_RequirementText->text(requirementText);
}

void MagicCard_Train::UpdateCount(int count) {
  m_Count->node().active(count >= 1);
  m_Count->text(fmt::format("X{}", count));
}

void MagicCard_Train::HideCard() {
  const auto spell = Conf::MagicConfManager::Instance()->GetData(QELObjectID(mId));
  if (!spell || spell->enable >= 0) return;
  Show(mUnavailableReason == UnavailableReason::None ? UnavailableReason::LevelLimited
                                                     : mUnavailableReason);
  m_BtnInfo->active(false);
  m_RequirementText->text(LangMappingKeys::GetString("ITT_MAGIC_LOCK"));
  if (auto* const touch = get<BoxCollider>()) touch->enabled(false);
}

void MagicCard_Train::OnPress(bool isDown) {
  PopupTips& tips = *SnsGlobal::instance()->popupTips;
  if (!isDown) {
    mMessageReceiver->OnEndAddTrain(mId);
  } else if (mUnavailableReason == UnavailableReason::LevelLimited) {
    const auto spell = Conf::MagicConfManager::Instance()->GetData(QELObjectID(mId));
    tips.PushTipDefault(text::format(LangMappingKeys::GetString("ITT_MAGIC_LEVEL_LIMIT"),
                                     {spell ? spell->alchemyLevel : 0}));
  } else if (mUnavailableReason == UnavailableReason::NoSpace) {
    tips.PushTipDefault(LangMappingKeys::GetString("ITT_MAGIC_NOMORESPACE"));
  } else {
    mMessageReceiver->OnBeginAddTrain(this);
    mMessageReceiver->OnTrain(mId);
  }
}

void MagicCard_Train::OnInfoClick() {
  if (!TutRoot::sTutorialMode()) mMessageReceiver->OnInfoClick(mId);
}
