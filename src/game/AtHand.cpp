/*
 * Gives the rest of the game free functions for the player's data, the current scene, the server's
 * clock, texts and messages, each passing the call on to a singleton. Messages go through tips()
 * or dialog(), which give null when there is no SnsGlobal, and the message is then dropped without
 * a word.
 */
#include "game/AtHand.h"

#include "base_ui/simulators/SimulatorManager.h"
#include "battle_session/scenes/HighLimitSceneManger.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/scenes/QELCamera.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"
#include "ui/dialogs/DialogUI.h"
#include "ui/dialogs/PopupTips.h"

using Conf::LangMappingKeys;

// Neither the manager nor its Player is tested, so both must exist before the call. The caller
// gets the live object, so changes made through it stay.
PlayerData& player() { return *PlayerManager::instance()->Player; }

bool inBattleScene() { return bool(QELCamera::ActiveScene<HighLimitSceneManger>()); }

// IsCreated() is asked first, so Instance() is not reached when there is no simulator manager.
bool inVirtualScene() {
  return ZVTools::SimulatorManager::IsCreated() &&
         ZVTools::SimulatorManager::Instance()->IsInVirtualScene();
}

int serverNow() { return SnsGlobal::instance()->GetIntServerTime(); }

std::string textOf(const std::string& key) { return LangMappingKeys::GetString(key); }

// Neither stands while the program starts or ends.
static Ref<PopupTips> tips() {
  const Ref<SnsGlobal> global = SnsGlobal::instance();
  return global ? global->popupTips : nullptr;
}

static Ref<DialogUI> dialog() {
  const Ref<SnsGlobal> global = SnsGlobal::instance();
  return global ? global->dialogUI : nullptr;
}

void showTip(const std::string& text, std::optional<float> seconds) {
  // The usual duration is kept in the tips object, so it can only be read after the null test.
  if (const auto shown = tips()) shown->PushTip(text, seconds.value_or(shown->m_TipShowDuration));
}

void showRedTip(const std::string& text, std::optional<float> seconds) {
  if (const auto shown = tips())
    shown->PushTipDefault(text, seconds.value_or(shown->m_TipShowDuration));
}

void showGreenTip(const std::string& text, std::optional<float> seconds) {
  if (const auto shown = tips())
    shown->PushTip(text, Color{0, 1, 0}, seconds.value_or(shown->m_TipShowDuration));
}

void tellPlayer(const std::string& message, const Caption& title, const Caption& ok) {
  if (const auto shown = dialog()) shown->InitSimple(message, title, ok);
}

void tellPlayer(const Answer& whenRead, const std::string& message, const Caption& title,
                const Caption& ok) {
  if (const auto shown = dialog()) shown->InitSimple(whenRead, message, title, ok);
}

void askPlayer(const Answer& answer, const std::string& question, const Caption& title,
               const Caption& ok, const Caption& cancel) {
  const auto shown = dialog();
  // Without a dialog the answer delegate is not called, so a caller must not count on hearing
  // back.
  if (!shown) return;
  shown->InitComplex(answer, question, title.value_or(LangMappingKeys::DC_Message()),
                     ok.value_or(LangMappingKeys::DC_OK()),
                     cancel.value_or(LangMappingKeys::DC_CANCEL()), false);
}
