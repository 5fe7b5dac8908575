/*
 * Reads the IL of a method once and keeps a hash of it together with the members it names. `Of`
 * looks into a static cache and builds the entry on a miss: the constructor hashes the signature,
 * then `Read` walks the instructions. Metadata tokens can shift when other code of the assembly
 * changes, so members and strings are resolved and hashed as text. `Forget` empties the cache,
 * after which methods are read anew.
 */
using System;
using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Reflection.Emit;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Yarv.SampleWorld;

/// <summary>A method as the compiler left it: what it names, and a hash that changes with its code and not with other edits of its assembly.</summary>
sealed partial class MethodCode
{
    /// <summary>
    /// First byte of the opcodes that take two. Both are then looked up as one big-endian number,
    /// which is how OpCode.Value holds them.
    /// </summary>
    const byte LongCode = 0xFE;

    static readonly ConcurrentDictionary<MethodBase, MethodCode> Known = [];
    static readonly Dictionary<short, OpCode> Codes = typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    readonly List<(OpCode Code, MemberInfo Member)> names = [];
    readonly IncrementalHash hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);

    MethodCode(MethodBase method)
    {
        Add(method.ToString()!);
        if (method.GetMethodBody()?.GetILAsByteArray() is { } code)
            Read(method, code);
        Hash = Convert.ToHexString(hash.GetHashAndReset());
    }

    public string Hash { get; }

    /// <summary>Types, methods and fields, each with the instruction that names it.</summary>
    public IReadOnlyList<(OpCode Code, MemberInfo Member)> Names => names;

    public static MethodCode Of(MethodBase method) => Known.GetOrAdd(method, static m => new MethodCode(m));

    public static void Forget() => Known.Clear();

    void Read(MethodBase method, byte[] code)
    {
        // Tokens in generic code can stand for type parameters and resolve only with these
        // arguments. GetGenericArguments throws for a constructor, hence the test on the next
        // line.
        var ofType = method.DeclaringType?.GetGenericArguments();
        var ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (var at = 0; at < code.Length;)
        {
            var instruction = Codes[code[at] == LongCode ? BinaryPrimitives.ReadInt16BigEndian(code.AsSpan(at)) : code[at]];
            hash.AppendData(code, at, instruction.Size);
            at += instruction.Size;
            // Must come after `at` has passed the opcode, for a switch stores its count there: 3
            // targets make 4 + 4 * 3 = 16 bytes.
            var size = SizeOf(instruction.OperandType, code, at);
            // Other operands, such as constants and jump distances, are hashed as raw bytes. A
            // signature token is passed over, since its number can shift too.
            if (instruction.OperandType is OperandType.InlineString)
                Add(method.Module.ResolveString(BitConverter.ToInt32(code, at)));
            else if (instruction.OperandType is OperandType.InlineMethod or OperandType.InlineField or OperandType.InlineType or OperandType.InlineTok)
                Add(instruction, method.Module.ResolveMember(BitConverter.ToInt32(code, at), ofType, ofMethod)!);
            else if (instruction.OperandType is not OperandType.InlineSig)
                hash.AppendData(code, at, size);
            at += size;
        }
    }

    static int SizeOf(OperandType operand, byte[] code, int at) => operand switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(code, at),
        _ => 4,
    };

    void Add(OpCode instruction, MemberInfo member)
    {
        names.Add((instruction, member));
        Add($"{member.DeclaringType}.{member}");
    }

    /// <summary>
    /// Cuts the numbers before hashing: "&lt;Run&gt;b__3_1" becomes "&lt;Run&gt;b__", and
    /// "&lt;&gt;c__DisplayClass4_0" becomes "&lt;&gt;c__DisplayClass".
    /// </summary>
    void Add(string text) => hash.AppendData(Encoding.UTF8.GetBytes(Number().Replace(text, "")));

    /// <summary>The compiler numbers what it makes for lambdas, so that a new one would rename those behind it.</summary>
    [GeneratedRegex(@"(?<=>\w*__|DisplayClass|\|)\d+(_\d+)?")]
    private static partial Regex Number();
}
