/*
 * Reaches a component's method from its name by reflection and keeps what it finds. Send asks the
 * cache for a caller; on a miss Find picks the method and Caller wraps it in a delegate that fills
 * in or converts the argument. Exists asks the wider question, over the classes that
 * ComponentKinds lists, and SceneObject turns to it when no component took an offered message.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Drumroad.Engine.Scenes;

/// <summary>Calls by method name. Methods are looked up once a class and name.</summary>
internal static class Messages
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// A null value records a failed search, so a name that a class lacks is not searched for
    /// again.
    /// </summary>
    private static readonly ConcurrentDictionary<(Type, string), Action<Component, object?>?> known = new();
    private static readonly ConcurrentDictionary<string, bool> names = new();

    /// <summary>False when the receiver has no such method.</summary>
    public static bool Send(Component receiver, string method, object? argument)
    {
        var call = known.GetOrAdd((receiver.GetType(), method), static key => Find(key.Item1, key.Item2));
        call?.Invoke(receiver, argument);
        return call is not null;
    }

    /// <summary>Whether any kind of component has a method of that name.</summary>
    public static bool Exists(string method) =>
        names.GetOrAdd(method, static name => ComponentKinds().Any(kind => kind.GetMember(name, MemberTypes.Method, Own).Length > 0));

    private static IEnumerable<Type> ComponentKinds()
    {
        var engine = typeof(Component).Assembly;
        return AppDomain.CurrentDomain.GetAssemblies()
            .Where(assembly => assembly == engine || assembly.GetReferencedAssemblies().Any(used => used.Name == engine.GetName().Name))
            .SelectMany(assembly => assembly.GetTypes())
            .Where(type => type.IsSubclassOf(typeof(Component)));
    }

    private static Action<Component, object?>? Find(Type type, string name)
    {
        // DeclaredOnly shows one class at a time, so this walk also finds private methods of base
        // classes, and the most derived class with a fit wins.
        for (var t = type; t is not null && t != typeof(Component); t = t.BaseType)
        {
            // Of Hit() and Hit(int) in one class the second is taken; sent without an argument, it
            // gets 0.
            var method = t.GetMethods(Own)
                .Where(m => m.Name == name && m.GetParameters().Length <= 1)
                .MaxBy(m => m.GetParameters().Length);
            if (method is not null) return Caller(method);
        }
        return null;
    }

    private static Action<Component, object?> Caller(MethodInfo method)
    {
        // The argument is dropped here, and an exception from the method arrives as itself, not
        // inside a TargetInvocationException.
        if (method.GetParameters() is not [var parameter]) return (receiver, _) => method.Invoke(receiver, BindingFlags.DoNotWrapExceptions, null, null, null);
        var type = parameter.ParameterType;
        var missing = parameter.HasDefaultValue ? parameter.DefaultValue : type.IsValueType ? Activator.CreateInstance(type) : null;
        return (receiver, argument) =>
        {
            // A whole number may go to a parameter that takes a fraction.
            var given = argument is null ? missing : type == typeof(float) && argument is int whole ? (float)whole : argument;
            method.Invoke(receiver, BindingFlags.DoNotWrapExceptions, null, [given], null);
        };
    }
}
