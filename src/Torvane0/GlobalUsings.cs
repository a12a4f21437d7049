global using System.Numerics;
global using R3;
global using Torvane0.Engine;
global using Torvane0.Database;
