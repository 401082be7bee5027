#include "modes/alliance_challenges/EmpireChallengeResourceBar.h"

DESCRIBE(EmpireChallengeResourceBar) { FIELDS(m_Bar, m_Value, m_Animation, m_Resource); }
