#include "battle/defences/IConsumer.h"

DESCRIBE(IConsumer) {}
