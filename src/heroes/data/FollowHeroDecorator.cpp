#include "heroes/data/FollowHeroDecorator.h"

namespace QuvData {

DESCRIBE(FollowHeroDecorator) {}

std::shared_ptr<PlayerDataExtra> FollowHeroDecorator::PlayerExtra() const { NOT_BUILT(); }

int FollowHeroDecorator::MaxFollowHeros() const { NOT_BUILT(); }

int FollowHeroDecorator::CurFollowHeros() const { NOT_BUILT(); }

void FollowHeroDecorator::SendAddFollowEvent(int /*master_hero_id*/, int /*follow_hero_id*/,
                                             const FollowDlg& /*onDone*/) {
  NOT_BUILT();
}

void FollowHeroDecorator::SendRemoveFollowByMasterHid(int /*master_hero_id*/,
                                                      const FollowDlg& /*onDone*/) {
  NOT_BUILT();
}

void FollowHeroDecorator::SendRemoveFollowByFollowHid(int /*follow_hero_id*/,
                                                      const FollowDlg& /*onDone*/) {
  NOT_BUILT();
}

void FollowHeroDecorator::Send(const std::shared_ptr<ZVFollowDataEvent>& /*evt*/,
                               const FollowDlg& /*onDone*/) {
  NOT_BUILT();
}

void FollowHeroDecorator::OnFollowEventReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/,
                                                const FollowDlg& /*onDone*/) {
  NOT_BUILT();
}

}  // namespace QuvData
