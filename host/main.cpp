// Plays the game in its window.
int main() {}
