#include "battle/defences/JupiterStatue.h"

DESCRIBE(JupiterStatue, Defence) {}
