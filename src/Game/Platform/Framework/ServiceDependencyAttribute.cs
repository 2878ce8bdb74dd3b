namespace Corvalis.Module.Core;

/// <summary>Marks a field that gets another service, the one of this interface, before its own service awakes.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ServiceDependencyAttribute(Type dependency) : Attribute
{
    public Type Dependency => dependency;
}
