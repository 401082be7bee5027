#include "battle_session/replay/ReplayUI.h"

#include "engine/draw/Texture.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "l10n/LangMappingKeys.h"

DESCRIBE(ReplayUI::BattleHintRef) { FIELDS(uiRoot, texIcon, txtTitle, txtHint); }

void ReplayUI_BattleHintRef::Init(const std::vector<std::string>& icons,
                                  const std::vector<std::string>& hints) {
  mIcons = icons;
  mHints = hints;
  mCurIdx = 0;
  if (txtTitle) mTxtDepth = txtTitle->node().localPosition().z;
  HideHint();
}

void ReplayUI_BattleHintRef::SetHint(int star) {
  if (star < 1 || mHints.empty() || !uiRoot) return;
  uiRoot->active(true);
  texIcon->texture = Resources::load<Texture>(mIcons[mCurIdx]);
  Vec3 place = texIcon->node().localPosition();
  place.z = mTxtDepth + 1;  // in front of the title
  texIcon->node().localPosition(place);
  txtHint->node().localScale({24, 24, 1});
  txtHint->text(Conf::LangMappingKeys::GetString(mHints[mCurIdx]));
  mCurIdx = (mCurIdx + 1) % static_cast<int>(mHints.size());
}

void ReplayUI_BattleHintRef::HideHint() {
  if (!uiRoot) return;
  uiRoot->active(false);
  texIcon->texture = nullptr;
}

DESCRIBE(ReplayUI, Component) {
  PARTS(attackName, btnAgain, btnSpeed, lblSpeed, lblEndTime, SpeedScale, m_OverallDamageStars,
        m_OverallDamagePercent, hintRef);
  HANDLERS(OnClickScaleSpeed, OnClickPlayAgain, OnClickReplayReturn);
}

void ReplayUI::OpenUI() { NOT_BUILT(); }

void ReplayUI::InitUI() { NOT_BUILT(); }

void ReplayUI::ReplayStart() { NOT_BUILT(); }

void ReplayUI::ReplayUpdate(int /*endTime*/, int /*releasedArmy*/) { NOT_BUILT(); }

void ReplayUI::ReplayComplete() { NOT_BUILT(); }

void ReplayUI::UpdateOverallDamageStars(int /*count*/) { NOT_BUILT(); }

void ReplayUI::UpdateOverallDamagePercent(int /*percent*/) { NOT_BUILT(); }

void ReplayUI::OnClickScaleSpeed() { NOT_BUILT(); }

void ReplayUI::OnClickPlayAgain() { NOT_BUILT(); }

void ReplayUI::OnClickReplayReturn() { NOT_BUILT(); }

void ReplayUI::StartPetReplay() { NOT_BUILT(); }

void ReplayUI::UpdatePetReplay(int /*endTime*/, int /*releasedArmy*/) { NOT_BUILT(); }

void ReplayUI::EndPetReplay() { NOT_BUILT(); }

void ReplayUI::onWake() { NOT_BUILT(); }

void ReplayUI::onDestroy() { NOT_BUILT(); }

void ReplayUI::CloudFadeInEnd() { NOT_BUILT(); }

void ReplayUI::OnPetReplayCloudEnd() { NOT_BUILT(); }
