/*
 * Describes the challenge card component, naming four parts and four handlers.
 */
#include "modes/SinglePlayChallengeCard.h"

DESCRIBE(SinglePlayChallengeCard, Component) {
  PARTS(m_SprBgMedal, m_SprId, m_Stars, txtName);
  HANDLERS(OnClick, OnPlayChallengedConfirm, OnPlayNewChallengedConfirm, OnSingleMapDataReceived);
}

// The overloads differ only in the record type of the first and third arguments, saved level data
// here and ChallengeConf in the other. Passing a bare nullptr for both would be ambiguous.
void SinglePlayChallengeCard::Init(
    const std::shared_ptr<LevelSaveData_Challenge>& /*data*/, int /*index*/,
    const std::shared_ptr<LevelSaveData_Challenge>& /*previousChallenge*/) {
  NOT_BUILT();
}

void SinglePlayChallengeCard::Init(const std::shared_ptr<Conf::ChallengeConf>& /*data*/,
                                   int /*index*/,
                                   const std::shared_ptr<Conf::ChallengeConf>& /*preCfg*/) {
  NOT_BUILT();
}

void SinglePlayChallengeCard::OnClick() { NOT_BUILT(); }

// Despite the b prefix, bResult is text here, whereas onBagFullConfirm takes a real bool.
void SinglePlayChallengeCard::OnPlayChallengedConfirm(const std::string& /*bResult*/) {
  NOT_BUILT();
}

void SinglePlayChallengeCard::OnPlayNewChallengedConfirm(const std::string& /*bResult*/) {
  NOT_BUILT();
}

void SinglePlayChallengeCard::EnterSingleBattle() { NOT_BUILT(); }

// The event arrives as the base ZVSnsEvent, so fields of a concrete event can be read only after a
// downcast.
void SinglePlayChallengeCard::OnSingleMapDataReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

void SinglePlayChallengeCard::CloudFadeInEnd() { NOT_BUILT(); }

void SinglePlayChallengeCard::onBagFullConfirm(bool /*bConfirm*/) { NOT_BUILT(); }
