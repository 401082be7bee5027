/*
 * Runs two state machines, one for the speaker and one for the box. ShowText and HideAll only set
 * the waiting text and the statuses; onFrame does the moving. The box gets its turn in ShowBox
 * only while the speaker is fully in, and the speaker leaves only after the box has closed with no
 * text waiting.
 */
#include "tutorial/TutDialog.h"

#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "engine/widgets/Label.h"

DESCRIBE(TutDialog, Component) {
  PARTS(m_Mode, m_People, m_PeopleBackground, m_Dialog, m_DialogBackground, m_DialogLabel,
        m_PeopleAnimationCurve, m_PeopleAnimationDuration, m_DialogAnimationCurve,
        m_DialogAnimationDuration);
}

DESCRIBE_ENUM(TutDialog::Mode) { MEMBERS(Left, Right); }

DESCRIBE_ENUM(TutDialog::Status) { MEMBERS(Begin, Forward, Backward, End); }

void TutDialog::onStart() {
  const float figure = m_PeopleBackground->localPosition().x;
  const float width = m_PeopleBackground->localScale().x;
  const bool isLeft = m_Mode == Mode::Left;
  // The speaker's place when in is x = 0, so the way is the start with its sign turned. On the
  // left, a figure at 100 with width 200 starts at -300 and moves by 300.
  mPeopleBeginPositionX = isLeft ? -(figure + width) : width - figure;
  mPeopleDeltaPositionX = -mPeopleBeginPositionX;
  const Vec3 label = m_DialogLabel->node().localPosition();
  const Vec3 box = m_DialogBackground->localPosition();
  mDialogBackgroundWidth = m_DialogBackground->localScale().x;
  mDialogTextSize = m_DialogLabel->node().localScale().y;
  mDialogTextLowerInterval = label.y - box.y;
  mDialogTextUpperInterval = isLeft ? label.x - box.x : box.x + label.x + mDialogBackgroundWidth;
  m_People->localPosition({mPeopleBeginPositionX, 0, 0});
  m_PeopleBackground->active(false);
  m_Dialog->localScale({0.01f, 0.01f, 0.01f});
  m_Dialog->active(false);
}

void TutDialog::ShowText(const std::string& text) {
  mReadyString = text;
  // An open or opening box closes first, and ShowBox then takes the waiting text. A leaving
  // speaker turns round; one who is out is started by onFrame.
  if (mPeopleStatus == Status::End && mDialogStatus != Status::Begin) {
    mDialogStatus = Status::Backward;
  } else if (mPeopleStatus == Status::Backward) {
    mPeopleStatus = Status::Forward;
  }
}

void TutDialog::HideAll() {
  mReadyString = std::nullopt;  // else it would open the box again
  if (mPeopleStatus == Status::Forward) {
    mPeopleStatus = Status::Backward;
  } else if (mPeopleStatus == Status::End && mDialogStatus == Status::Begin) {
    // With the box open, only the box is sent back here; ShowBox sends the speaker after it.
    mPeopleStatus = Status::Backward;
  } else if (mPeopleStatus == Status::End) {
    mDialogStatus = Status::Backward;
  }
}

// Moves the time to either end; gives the share of the way, and the end that was reached.
static float Advance(TutDialog::Status& status, float& time, float duration, const Curve& curve) {
  using Status = TutDialog::Status;
  const bool forward = status == Status::Forward;
  // Both directions share one time, so a movement turned round midway goes on from where it is. A
  // duration of 0 reaches its end at once and is not divided by.
  time += forward ? Clock::frameTime() : -Clock::frameTime();
  if (forward && time >= duration) {
    time = duration;
    status = Status::End;
    return 1;
  }
  if (!forward && time <= 0) {
    time = 0;
    status = Status::Begin;
    return 0;
  }
  return curve.at(time / duration);
}

void TutDialog::onFrame() {
  if (mPeopleStatus == Status::Begin) {
    if (mReadyString) mPeopleStatus = Status::Forward;
    m_PeopleBackground->active(mReadyString.has_value());
  } else if (mPeopleStatus == Status::End) {
    ShowBox();
  } else {
    const float way = Advance(mPeopleStatus, mPeopleAnimationTime, m_PeopleAnimationDuration,
                              m_PeopleAnimationCurve);
    m_People->localPosition({mPeopleBeginPositionX + way * mPeopleDeltaPositionX, 0, 0});
  }
}

void TutDialog::ShowBox() {
  if (mDialogStatus == Status::End) return;
  if (mDialogStatus != Status::Begin) {
    const float way = Advance(mDialogStatus, mDialogAnimationTime, m_DialogAnimationDuration,
                              m_DialogAnimationCurve);
    const float size = std::max(way, 0.01f);
    m_Dialog->localScale({size, size, 1});
    return;
  }
  m_Dialog->active(mReadyString.has_value());
  if (!mReadyString) {
    mPeopleStatus = Status::Backward;
    return;
  }
  // Taking the text out shows it just once. It must be set before the height is computed, which
  // uses the label's new size: margins of 20 and 30 with a relative height of 3 and a text size of
  // 24 give 122.
  m_DialogLabel->text(*std::exchange(mReadyString, std::nullopt));
  m_DialogBackground->localScale({mDialogBackgroundWidth,
                                  mDialogTextLowerInterval + mDialogTextUpperInterval +
                                      m_DialogLabel->relativeSize().y * mDialogTextSize,
                                  1});
  mDialogStatus = Status::Forward;
}
