/*
 * Merges the backend's answers with what the player earned or spent meanwhile. For each resource
 * known_ holds the amount that the backend is taken to know, and its difference from the player's
 * own amount is still unreported. told sets this baseline, and answered adds the unreported part
 * to a new answer. Only the signed-in player has such a baseline.
 */
#include "game/player/KnownAmounts.h"

#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"

static Static<ServerResData> known_;
static Static<int> gemsUnderWay_;
static Static<bool> totalsNeeded_;

// Nobody else earns or pays.
static bool isSignedIn(const PlayerData& player) {
  const PlayerManager* const players = PlayerManager::instance();
  return players && players->Player.get() == &player;
}

void KnownAmounts::told(const PlayerData& player, const ServerResData& amounts) {
  if (!isSignedIn(player)) return;
  // A negative amount means that nothing was told of this resource, so the old baseline stays.
  if (amounts.gold >= 0) known_->gold = amounts.gold;
  if (amounts.oil >= 0) known_->oil = amounts.oil;
  if (amounts.iron >= 0) known_->iron = amounts.iron;
}

bool KnownAmounts::answered(PlayerData& player, const ServerResData& amounts,
                            const ServerResData& most) {
  const bool signedIn = isSignedIn(player);
  bool fits = true;
  const auto take = [&](int ServerResData::*resource, int held, auto init, bool& upload) {
    const int answer = amounts.*resource, known = (*known_).*resource;
    if (answer < 0) return;
    // With 120 held and 100 known, 20 are unreported. An answer of 150 makes 170; if the storage
    // takes 160, the player gets 160 and the baseline becomes 140, so the 20 still count as
    // unreported.
    const int own = signedIn && known >= 0 ? held - known : 0;
    // Added in 64 bits, so that the sum cannot overflow before it is clamped.
    const std::int64_t all = std::int64_t{answer} + own;
    const auto now =
        static_cast<int>(std::clamp<std::int64_t>(all, 0, std::max(most.*resource, 0)));
    // Only a total cut by the storage limit fails to fit; one raised to 0 does not.
    fits = fits && (now >= all || !signedIn);
    if (now != held) (player.*init)(now);
    if (signedIn) (*known_).*resource = now - own;
    upload = upload || (signedIn && now != answer);  // also what the storages had no room for
  };
  take(&ServerResData::gold, player.GetGold(), &PlayerData::InitGold, player.NeedUpdateGold);
  take(&ServerResData::oil, player.GetFood(), &PlayerData::InitFood, player.NeedUpdateFood);
  take(&ServerResData::iron, player.GetIron(), &PlayerData::InitIron, player.NeedUpdateIron);
  return fits;
}

void KnownAmounts::replace(const PlayerData& player, const ServerResData& amounts) {
  const bool differ = (amounts.gold >= 0 && amounts.gold != player.GetGold()) ||
                      (amounts.oil >= 0 && amounts.oil != player.GetFood());
  if (differ && isSignedIn(player)) totalsNeeded();
  told(player, amounts);
}

void KnownAmounts::gemsSent(const PlayerData& by, int spent) {
  if (isSignedIn(by)) *gemsUnderWay_ += spent;
}

int KnownAmounts::gemsUnderWay(const PlayerData& of) { return isSignedIn(of) ? *gemsUnderWay_ : 0; }

void KnownAmounts::forgetPlayer() { *gemsUnderWay_ = 0; }

void KnownAmounts::totalsNeeded() { *totalsNeeded_ = true; }

bool KnownAmounts::takeTotalsNeeded() { return std::exchange(*totalsNeeded_, false); }
