namespace Torvane0.PrefabUtil;

/// <summary>Registers a component's layout, or a static method that builds a node, as a named template.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Method, AllowMultiple = true, Inherited = false)]
public sealed class PrefabAttribute(PrefabsType type) : TemplateAttribute(type.ObtainPath())
{
    public PrefabsType Type { get; } = type;
}
