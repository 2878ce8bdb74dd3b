using System.Collections.Frozen;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Corvalis.Brambleton.Engine;

/// <summary>Compiles methods. For which types they call generic ones stands only in their code, so it is read, too.</summary>
sealed class EarlyCompiler
{
    /// <summary>Some generic methods call themselves for ever larger types.</summary>
    const int DeepestType = 5;

    static readonly FrozenDictionary<short, OperandType> Operands = typeof(OpCodes).GetFields()
        .Select(static field => (OpCode)field.GetValue(null)!)
        .ToFrozenDictionary(static code => code.Value, static code => code.OperandType);

    readonly HashSet<MethodBase> _known = [];
    readonly HashSet<Type> _begun = [];
    readonly HashSet<Type> _written = [];
    readonly Stack<MethodBase> _waiting = [];

    public void Compile(MethodBase method)
    {
        Want(method);
        while (_waiting.TryPop(out var next))
        {
            try
            {
                next.MethodHandle.GetFunctionPointer(); // without an address, a method of a generic type isn't prepared at all
                RuntimeHelpers.PrepareMethod(next.MethodHandle, [.. ArgumentsOfType(next).Concat(ArgumentsOf(next)).Select(static it => it.TypeHandle)]);
                ReadCode(next);
            }
            catch (Exception)
            {
                // It is compiled when it is called, or never can be.
            }
        }
    }

    void Want(MethodBase method)
    {
        if (!method.IsAbstract && !method.ContainsGenericParameters && _known.Add(method)) _waiting.Push(method);
    }

    void ReadCode(MethodBase method)
    {
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (int i = 0; i < code.Length;)
        {
            short number = code[i++];
            if (number == 0xFE) number = (short)(0xFE00 | code[i++]);
            var operand = Operands[number];
            if (operand == OperandType.InlineMethod) Meet(method.Module.ResolveMethod(BitConverter.ToInt32(code, i), ArgumentsOfType(method), ArgumentsOf(method))!);
            i += operand switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, i),
                _ => 4,
            };
        }
    }

    /// <summary>Code for classes is shared, and the system's own is compiled already. But our own is read, since it may want JSON of them.</summary>
    void Meet(MethodBase called)
    {
        Type[] arguments = [.. ArgumentsOfType(called), .. ArgumentsOf(called)];
        if (arguments.Any(static it => DepthOf(it) > DeepestType)) return;
        if (called.DeclaringType == typeof(JsonSerializer)) foreach (var type in arguments) LearnForm(type);
        bool isOwn = arguments.Length > 0 && called.DeclaringType!.Namespace?.StartsWith("System") != true;
        if (!isOwn && !arguments.Any(static it => it.IsValueType)) return;
        if (called.DeclaringType!.Namespace is { } space && (space.StartsWith("System.Runtime.Intrinsics") || space.StartsWith("System.Numerics"))) return;
        Want(called);
        Begin(called.DeclaringType);
        if (called.IsConstructor) WantVirtual(called.DeclaringType);
    }

    /// <summary>How a type looks as JSON is found out only once, and how its members are read and written when that first happens. Together it takes longer than all later times.</summary>
    void LearnForm(Type type)
    {
        if (!_written.Add(type)) return;
        try
        {
            var form = JsonSerializerOptions.Default.GetTypeInfo(type);
            if (form.ElementType is { } element) LearnForm(element);
            foreach (var member in form.Properties) LearnForm(member.PropertyType);
            if (form.Kind != JsonTypeInfoKind.Object) return;
            object? empty = JsonSerializer.Deserialize("{}", type);
            JsonSerializer.Deserialize(JsonSerializer.Serialize(empty, type), type);
        }
        catch (Exception)
        {
            // Whoever wants it hears of that.
        }
    }

    /// <summary>What the system's generic types do once for each type they are used with; among others, they choose how it is compared.</summary>
    void Begin(Type type)
    {
        if (!type.IsGenericType || !type.Namespace!.StartsWith("System") || !_begun.Add(type)) return;
        RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        var kind = type.GetGenericTypeDefinition();
        if (kind == typeof(EqualityComparer<>) || kind == typeof(Comparer<>)) WantVirtual(type.GetProperty("Default")!.GetValue(null)!.GetType());
    }

    void WantVirtual(Type type)
    {
        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            if (method.IsVirtual && method.DeclaringType!.IsGenericType) Want(method);
    }

    static Type[] ArgumentsOfType(MethodBase method) => method.DeclaringType?.GenericTypeArguments ?? [];

    static Type[] ArgumentsOf(MethodBase method) => method.IsGenericMethod ? method.GetGenericArguments() : [];

    static int DepthOf(Type type) => type.GenericTypeArguments.Select(DepthOf).DefaultIfEmpty().Max() + 1;
}
