namespace Torvane0.Engine;

public static class Time;
