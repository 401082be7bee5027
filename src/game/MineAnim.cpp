/*
 * Describes MineAnim with StorageAnim as its parent and one added part, WorkObject.
 */
#include "game/MineAnim.h"

DESCRIBE(MineAnim, StorageAnim) { PARTS(WorkObject); }

void MineAnim::SetIdle() { NOT_BUILT(); }

void MineAnim::SetDestory() { NOT_BUILT(); }

void MineAnim::SetInUpdate() { NOT_BUILT(); }

void MineAnim::SetWork() { NOT_BUILT(); }
