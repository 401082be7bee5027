// Random numbers that every machine repeats from the same seed. RandomManager keeps one for each
// object of a battle.
#pragma once

class QELRandom {
 public:
  void SetSeed(int seed) { mSeed = static_cast<std::uint32_t>(seed); }
  int Rand() { return Rand(100); }
  int Rand(int max);  // below max; 0 to 32767 when max is 0

 private:
  std::uint32_t mSeed = 0;
  DESCRIBED(QELRandom)
};
