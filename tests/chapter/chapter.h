#pragma once

void add_test_chapter();
