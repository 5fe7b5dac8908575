using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.CompilerServices;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Gathers what is wrong with rows, each with the row's name and the field's.</summary>
sealed class RowChecks
{
    readonly Dictionary<object, HashSet<int>> ids = [];
    readonly HashSet<int> items = [];
    readonly List<string> problems = [];

    /// <summary>Throws if anything was found.</summary>
    public void End()
    {
        if (problems.Count > 0)
            throw new WorldException(problems);
    }

    public void Expect(bool isSound, string problem)
    {
        if (!isSound)
            problems.Add(problem);
    }

    /// <summary>Finds rows of one list with the same id; clients refuse them.</summary>
    public void ExpectOwnIds(string table, IEnumerable rows)
    {
        Dictionary<int, object> seen = [];
        foreach (var row in rows)
            if (row.GetType().GetProperty("Id") is { } property && (int)property.GetValue(row)! is var id && !seen.TryAdd(id, row))
                problems.Add($"{table} {id} is there twice: as {Title(seen[id])} and as {Title(row)}.");
    }

    /// <summary>Every value of the field must be the id of a row of the target; 0 refers to nothing.</summary>
    public void Refer<TRow, TTarget>(
        IEnumerable<TRow> rows, Func<TRow, int> field, List<TTarget> target, [CallerArgumentExpression(nameof(field))] string name = "")
        where TRow : notnull
    {
        foreach (var row in rows)
            if (field(row) is var id and not 0 && !IdsOf(target).Contains(id))
                problems.Add($"{Describe(row)}: {FieldName(name)} {id} is no {NameOf<TTarget>()}.");
    }

    /// <summary>As <see cref="Refer"/>, but there must be a target.</summary>
    public void Need<TRow, TTarget>(
        IEnumerable<TRow> rows, Func<TRow, int> field, List<TTarget> target, [CallerArgumentExpression(nameof(field))] string name = "")
        where TRow : notnull
    {
        foreach (var row in rows)
            Expect(field(row) != 0, $"{Describe(row)}: {FieldName(name)} is not set.");
        Refer(rows, field, target, name);
    }

    /// <summary>Makes the rows known as items for <see cref="ReferToItems{T}"/>.</summary>
    public void AddItems<T>(List<T> rows) => items.UnionWith(IdsOf(rows));

    public void AddItems(params IEnumerable<int> currencies) => items.UnionWith(currencies);

    public void ReferToItem<T>(IEnumerable<T> rows, Func<T, int> field, [CallerArgumentExpression(nameof(field))] string name = "")
        where T : notnull
    {
        foreach (var row in rows)
            if (field(row) is var id and not 0 && !items.Contains(id))
                problems.Add($"{Describe(row)}: {FieldName(name)} {id} is no item.");
    }

    public void ReferToItems<T>(IEnumerable<T> rows, Func<T, IEnumerable<GeneralItem>?> field, [CallerArgumentExpression(nameof(field))] string name = "")
        where T : notnull
    {
        foreach (var row in rows)
            foreach (var item in field(row) ?? [])
            {
                Expect(items.Contains(item.Id), $"{Describe(row)}: {FieldName(name)} {item.Id} is no item.");
                Expect(item.Amount > 0, $"{Describe(row)}: {FieldName(name)} has {item.Amount} of {item.Id}.");
            }
    }

    public static string Describe(object row)
    {
        var type = row.GetType();
        var key = type.GetProperty("Id") ?? type.GetProperties().FirstOrDefault(property => property.PropertyType == typeof(int));
        return key is null ? NameOf(type) : $"{NameOf(type)} {key.GetValue(row)}";
    }

    /// <summary>The first text in a row, which is its name where it has one.</summary>
    static string Title(object row) =>
        row.GetType().GetProperties().Where(static property => property.PropertyType == typeof(string))
            .Select(property => (string?)property.GetValue(row)).FirstOrDefault(static text => !string.IsNullOrEmpty(text)) ?? Describe(row);

    HashSet<int> IdsOf<T>(List<T> rows)
    {
        if (!ids.TryGetValue(rows, out var known))
            ids.Add(rows, known = [.. rows.Select(row => (int)typeof(T).GetProperty("Id")!.GetValue(row)!)]);
        return known;
    }

    static string NameOf<T>() => NameOf(typeof(T));

    static string NameOf(Type type) => type.Name.StartsWith("Master") ? type.Name["Master".Length..] : type.Name;

    /// <summary>From "row => row.ShopId" to "ShopId".</summary>
    static string FieldName(string expression) => expression[(expression.LastIndexOf('.') + 1)..].TrimEnd(')');
}
