/*
 * Declares the challenge resource bar as a plain described type.
 */
#pragma once

struct EmpireChallengeResourceBar {
  DESCRIBED(EmpireChallengeResourceBar)
};
