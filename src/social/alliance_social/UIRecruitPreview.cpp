#include "social/alliance_social/UIRecruitPreview.h"

namespace QuvUI {

DESCRIBE(UIRecruitPreview, Component) {
  PARTS(playerView, PfbRecruitPlayerCard);
  HANDLERS(OnGetPreviewListReceived, OnPlayerCardCreate, OnPlayerCardClick);
}

void UIRecruitPreview::InitTestPlayers() { NOT_BUILT(); }

void UIRecruitPreview::OnGetPreviewListReceived(const Players& /*players*/) { NOT_BUILT(); }

void UIRecruitPreview::InitPlayers(const Players& /*players*/) { NOT_BUILT(); }

void UIRecruitPreview::OnPlayerCardCreate(ZVTools::ScrollItem* /*row*/) { NOT_BUILT(); }

void UIRecruitPreview::OnPlayerCardClick(RecruitPlayerCard* /*card*/) { NOT_BUILT(); }

}  // namespace QuvUI
