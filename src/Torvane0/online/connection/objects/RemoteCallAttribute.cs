namespace Torvane0.Online;

/// <summary>Lets other clients run this method of a networked object. It takes bool, int, float, double, string or enums.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class RemoteCallAttribute : Attribute;
