/*
 * Two functions that each build a whole track, which main levels and writes.
 */
#pragma once

#include "Sound.h"

Sound homeMusic();
Sound warMusic();
