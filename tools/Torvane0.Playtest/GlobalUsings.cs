global using Torvane0.Desktop;
