#include "social/alliance_social/RecruitPlayerCard.h"

namespace QuvUI {

DESCRIBE(RecruitPlayerCard, ZVTools::ScrollItem) {
  PARTS(AvatarRoot, txtNickname, txtAcvPoint, sprLadderBg, txtLadderLv, sprUnionIcon, txtUnionName);
  HANDLERS(OnClick);
}

void RecruitPlayerCard::Init(const Value& /*data*/, int /*index*/) { NOT_BUILT(); }

void RecruitPlayerCard::RefreshUI() { NOT_BUILT(); }

void RecruitPlayerCard::OnClick() { NOT_BUILT(); }

}  // namespace QuvUI
