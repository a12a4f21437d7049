global using System.Numerics;
global using Torvane0.Engine;
