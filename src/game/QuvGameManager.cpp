#include "game/QuvGameManager.h"

DESCRIBE(QuvGameManager, Component) {}
