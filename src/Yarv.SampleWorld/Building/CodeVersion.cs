/*
 * Walks from a maker's method through all the code it may reach and hashes what it finds. Run
 * queues a method once, Read goes through its instructions, and Call and Use follow the methods
 * and types named there, which leads back to Run. A virtual call reaches only overrides of types
 * that are in use, so calls and overrides are matched whichever turns up first. Everything that
 * counts ends as text in one sorted set, whose hash is the version. Each search has an instance of
 * its own; only the finished versions are shared between threads.
 */
using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Reflection.Emit;
using System.Reflection.Metadata;
using System.Security.Cryptography;
using System.Text;
using Engine;
using Sunderbow.ProtoGen;

[assembly: MetadataUpdateHandler(typeof(Yarv.SampleWorld.CodeVersion))]

namespace Yarv.SampleWorld;

/// <summary>
/// Tells whether what some code makes is still what it made last time: a hash of all methods that it may run, and of the shapes that it may
/// store. So the edit of a panel's behaviour leaves it alone, and that of a stored field or its default doesn't.
/// </summary>
sealed class CodeVersion
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Lazy lets threads that ask for the same maker at once share a single search.
    /// </summary>
    static readonly ConcurrentDictionary<MethodInfo, Lazy<string>> Known = [];
    /// <summary>
    /// Beginnings of assembly names: "Yarv.SampleWorld" counts as ours through "Yarv".
    /// </summary>
    static readonly string[] Projects = ["Yarv", "Dravik", "Engine", "Sunderbow"];

    readonly Dictionary<Assembly, bool> assemblies = [];
    readonly HashSet<MethodBase> methods = [];
    readonly Queue<MethodBase> unread = [];
    readonly HashSet<Type> types = [];
    readonly HashSet<MethodBase> calledVirtuals = [];
    /// <summary>
    /// Overrides by root method that wait for a call of that root; without one they don't count.
    /// </summary>
    readonly Dictionary<MethodBase, List<MethodBase>> overrides = [];
    readonly SortedSet<string> parts = new(StringComparer.Ordinal);

    CodeVersion()
    {
    }

    /// <param name="maker">What it has captured doesn't count.</param>
    public static string Of(Delegate maker) => Known.GetOrAdd(maker.Method, static method => new(() => Find(method))).Value;

    /// <summary>Called by the runtime when methods are edited while the program runs.</summary>
    internal static void ClearCache(Type[]? edited)
    {
        // Otherwise an edited maker would keep the version found before the edit.
        Known.Clear();
        MethodCode.Forget();
    }

    static string Find(MethodInfo maker)
    {
        var version = new CodeVersion();
        // The maker's assembly is read whatever its name.
        version.assemblies[maker.Module.Assembly] = true;
        version.Run(maker);
        while (version.unread.TryDequeue(out var method))
            version.Read(method);
        // The set is sorted, so the order of discovery doesn't matter. 32 hex digits are the first
        // 16 bytes of the hash.
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Concat(version.parts))))[..32];
    }

    void Read(MethodBase method)
    {
        var code = MethodCode.Of(method);
        parts.Add(code.Hash);
        // Reading a static field may run the static constructor of its type. Types count where
        // they are boxed, named by typeof, or the target of a constrained call, since their
        // overrides may then be called without a visible constructor.
        foreach (var (instruction, member) in code.Names)
            if (member is MethodBase called)
                Call(instruction, called, method);
            else if (member is FieldInfo { IsStatic: true, DeclaringType.TypeInitializer: { } initializer })
                Run(initializer);
            else if (member is Type type && (instruction == OpCodes.Ldtoken || instruction == OpCodes.Constrained || instruction == OpCodes.Box))
                Use(type, instruction == OpCodes.Ldtoken);
    }

    void Call(OpCode instruction, MethodBase called, MethodBase caller)
    {
        // Loading a method's address makes a delegate. It counts as a call, unless it belongs to
        // an engine object.
        if ((instruction == OpCodes.Ldftn || instruction == OpCodes.Ldvirtftn) && IsForLater(called))
            return;
        if (instruction == OpCodes.Newobj)
            Use(called.DeclaringType!);
        // The wanted name isn't known from the instruction, so all resources of the caller's
        // assembly count.
        if (called.Name == nameof(Assembly.GetManifestResourceStream))
            AddResources(caller.Module.Assembly);
        Run(called);
        // The first call of a root runs the overrides collected so far; Override runs later ones
        // at once. A call that isn't callvirt, such as base.X(), reaches just the method it names.
        if (instruction == OpCodes.Callvirt && called.IsVirtual && Root(called) is var root && calledVirtuals.Add(root) && overrides.Remove(root, out var all))
            all.ForEach(Run);
    }

    /// <summary>What a component hands out is an event's handler, or runs in the game.</summary>
    static bool IsForLater(MethodBase handler)
    {
        var type = handler.DeclaringType!;
        // Lambdas may sit in nested types whose names start with '<', so this climbs to the class
        // they were written in.
        while (type.Name.StartsWith('<') && type.DeclaringType is { } outer)
            type = outer;
        return type.IsAssignableTo(typeof(EngineObject));
    }

    void Run(MethodBase method)
    {
        // Must come before the method is replaced by its definition, which no longer knows the
        // arguments. It also comes before the check for others' methods, so a List of our rows
        // still counts the row's type.
        foreach (var argument in (method.IsGenericMethod ? method.GetGenericArguments() : []).Concat(method.DeclaringType!.GetGenericArguments()))
            Use(argument);
        // Book creates objects by reflection, so no instruction names their types.
        if (method.DeclaringType == typeof(Book))
            foreach (var found in method.GetGenericArguments().SelectMany(Book.TypesOf))
                Use(found);
        if (!IsOurs(method.Module.Assembly))
            return;
        method = Definition(method);
        if (!methods.Add(method))
            return;
        unread.Enqueue(method);
        // Ends by itself: the initializer leads here again, but is already in the set of methods.
        if (method.DeclaringType!.TypeInitializer is { } initializer)
            Run(initializer);
    }

    /// <param name="reflected">Its members may be called by name.</param>
    void Use(Type type, bool reflected = false)
    {
        if (type.IsGenericParameter)
            return;
        if (type.HasElementType)
        {
            Use(type.GetElementType()!);
            return;
        }

        foreach (var argument in type.GetGenericArguments())
            Use(argument);
        if (type.IsGenericType)
            type = type.GetGenericTypeDefinition();
        if (!IsOurs(type.Assembly))
            return;
        // Stands before the check for known types, so a type first met through its constructor
        // still gets its methods read when typeof names it later.
        if (reflected && type.Assembly == typeof(CodeVersion).Assembly)
            foreach (var method in type.GetMethods(Own))
                Run(method);
        if (types.Add(type) && !type.IsInterface)
            Make(type);
    }

    void Make(Type type)
    {
        // Home would give "Yarv.SampleWorld.Home: (Program, 0) (Shipped, 1) (Server, 2)", so
        // renaming or renumbering a member changes the version.
        if (type.IsEnum)
            parts.Add($"{type}: {string.Join(' ', Enum.GetNames(type).Zip(Enum.GetValuesAsUnderlyingType(type).Cast<object>()))}");
        if (type.IsEnum || type.IsGenericTypeDefinition && type.IsSubclassOf(typeof(Delegate)))
            return;

        // Constructors also hold the defaults of instance fields.
        foreach (var constructor in type.GetConstructors(Own).Where(constructor => !constructor.IsStatic))
            Run(constructor);
        // Climbs the base classes too, since an inherited override may be what a call reaches.
        for (var level = type; level is not null; level = level.BaseType)
            foreach (var method in level.GetMethods(Own).Where(method => method.IsVirtual))
                Override(Root(method), method);
        // Calls through an interface name the interface's method, so that is the root for the
        // method that implements it.
        if (!type.IsGenericTypeDefinition)
            foreach (var map in type.GetInterfaces().Select(type.GetInterfaceMap))
                for (var i = 0; i < map.TargetMethods.Length; i++)
                    Override(Definition(map.InterfaceMethods[i]), map.TargetMethods[i]);
        AddShape(type);
    }

    void Override(MethodBase root, MethodBase method)
    {
        if (root.DeclaringType == typeof(Component) || root.DeclaringType == typeof(DataAsset))
            return;                                                                 // hooks don't run in templates
        // Others' code isn't read, so it may call overrides of its own methods, such as ToString,
        // unseen. These count without a visible call.
        if (!IsOurs(root.Module.Assembly) || calledVirtuals.Contains(root))
            Run(method);
        else if (overrides.TryGetValue(root, out var all))
            all.Add(method);
        else
            overrides.Add(root, [method]);
    }

    /// <summary>What the storing of templates, data and rows reads by reflection.</summary>
    void AddShape(Type type)
    {
        if (type.IsGenericTypeDefinition)
            return;
        parts.Add($"{type}, {type.Assembly.GetName().Name}");       // as content names it
        foreach (var field in StoredType.Of(type).Fields)
            parts.Add($"{type}.{field.Name}: {field.Type} {field.MayBeNone}");
        foreach (var need in type.GetCustomAttributes<NeedsAttribute>().SelectMany(needs => needs.Types))
            Use(need);
        // Rows may be filled by reflection, so the types of their properties are followed even if
        // no instruction names them.
        if (type.IsSubclassOf(typeof(ProtoGenModelBase)))
            foreach (var property in type.GetProperties(Own))
                Use(property.PropertyType);
    }

    void AddResources(Assembly assembly)
    {
        foreach (var name in assembly.GetManifestResourceNames())
        {
            using var resource = assembly.GetManifestResourceStream(name)!;
            parts.Add($"{name}: {Convert.ToHexString(SHA256.HashData(resource))}");
        }
    }

    /// <summary>Of others' assemblies only the version counts.</summary>
    bool IsOurs(Assembly assembly)
    {
        if (!assemblies.TryGetValue(assembly, out var ours))
        {
            assemblies.Add(assembly, ours = Projects.Any(assembly.GetName().Name!.StartsWith));
            if (!ours)
                parts.Add(assembly.FullName!);
        }

        return ours;
    }

    /// <summary>
    /// Book.Find of two different types has one metadata token, and resolving it without arguments
    /// gives the same generic method. So each body is read once.
    /// </summary>
    static MethodBase Definition(MethodBase method) =>
        method.IsGenericMethod || method.DeclaringType is { IsGenericType: true } ? method.Module.ResolveMethod(method.MetadataToken)! : method;

    /// <summary>Where the method was first declared, which is how its overrides are called.</summary>
    static MethodBase Root(MethodBase method) => Definition(method is MethodInfo info ? info.GetBaseDefinition() : method);
}
