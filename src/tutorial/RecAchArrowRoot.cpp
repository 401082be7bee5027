#include "tutorial/RecAchArrowRoot.h"

#include "config/modes/AchievementConfManager.h"
#include "config/modes/AcvBaseConf.h"
#include "engine/time/Routine.h"

void RecAchArrowRoot_GuildCollection::Reset() { NOT_BUILT(); }

void RecAchArrowRoot_GuildCollection::GoToNext() { NOT_BUILT(); }

Routine RecAchArrowRoot_GuildCollection::ExecuteGuildOnNextFrame() { NOT_BUILT(); }

Routine RecAchArrowRoot_GuildCollection::RestartGuildOnNextFrame() { NOT_BUILT(); }

Routine RecAchArrowRoot_GuildCollection::ExecuteGuild() { NOT_BUILT(); }

void RecAchArrowRoot_GuildCollection::DoExecute(bool /*bRestart*/) { NOT_BUILT(); }

DESCRIBE(RecAchArrowRoot, Component, IRecAchMessageHandler) {
  PARTS(m_VisibleArrow);
  HANDLERS(OnClick);
}

static Static<Ref<RecAchArrowRoot>> instance_;

RecAchArrowRoot* RecAchArrowRoot::sInstance() { return *instance_; }

void RecAchArrowRoot::StartTutorialsV2(const std::string& /*id*/) { NOT_BUILT(); }

void RecAchArrowRoot::StartGuide(const std::string& /*id*/) { NOT_BUILT(); }

void RecAchArrowRoot::StartIntros(const std::string& /*tut_id*/) { NOT_BUILT(); }

void RecAchArrowRoot::StartGuild(int /*index*/) { NOT_BUILT(); }

bool RecAchArrowRoot::CheckGuild(int index) {
  const auto& rows = Conf::AchievementConfManager::Instance()->cnf_recachievement_cnfs;
  const auto row = std::ranges::find(rows, index, [](const auto& one) { return one->id; });
  return row != rows.end() && !(*row)->category.empty();
}

bool RecAchArrowRoot::IsGuilding() { return *instance_ && (*instance_)->mGuilding; }

const RecAchArrowRoot::Guild& RecAchArrowRoot::CurrentGuild() { NOT_BUILT(); }

void RecAchArrowRoot::ApplyOnCollider(const std::string& /*bcPath*/) { NOT_BUILT(); }

void RecAchArrowRoot::ApplyOnCollider(BoxCollider* /*bc*/) { NOT_BUILT(); }

RecAchArrowRoot::Guild RecAchArrowRoot::GenerateTutorials(
    const std::string& /*category*/, const std::shared_ptr<Conf::ATutConf>& /*tutCfg*/) {
  NOT_BUILT();
}

RecAchArrowRoot::Guild RecAchArrowRoot::GenerateTutorials(const std::string& /*tut_id*/) {
  NOT_BUILT();
}

RecAchArrowRoot::Guild RecAchArrowRoot::GenerateGuides(const std::string& /*id*/) { NOT_BUILT(); }

RecAchArrowRoot::Guild RecAchArrowRoot::GenerateIntros(const std::string& /*tut_id*/,
                                                       const std::string& /*intro_id*/) {
  NOT_BUILT();
}

std::string RecAchArrowRoot::ParseArg(const std::string& /*key*/,
                                      const Dictionary<std::string, std::string>& /*hs*/) {
  NOT_BUILT();
}

void RecAchArrowRoot::HideSelf() { NOT_BUILT(); }

void RecAchArrowRoot::OnTargetTapped() { NOT_BUILT(); }

void RecAchArrowRoot::OnTargetPressed(bool /*press*/) { NOT_BUILT(); }

void RecAchArrowRoot::OnClick() { NOT_BUILT(); }

void RecAchArrowRoot::onWake() { NOT_BUILT(); }

void RecAchArrowRoot::onEnable() { NOT_BUILT(); }

void RecAchArrowRoot::onDisable() { NOT_BUILT(); }

void RecAchArrowRoot::onFrame() { NOT_BUILT(); }

void RecAchArrowRoot::onLateFrame() { NOT_BUILT(); }

void RecAchArrowRoot::InitGuildCollections() { NOT_BUILT(); }

void RecAchArrowRoot::AddGlobalBox(RecAchMessagerSender* /*msg*/) { NOT_BUILT(); }

void RecAchArrowRoot::AddGlobalMask() { NOT_BUILT(); }

void RecAchArrowRoot::DestroyMessageSender() { NOT_BUILT(); }

void RecAchArrowRoot::ResetArrowPosition() { NOT_BUILT(); }
