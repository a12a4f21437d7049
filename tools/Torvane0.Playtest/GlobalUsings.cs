global using Torvane0.Desktop;
global using static Torvane0.Playtest.PlayedMatch;
