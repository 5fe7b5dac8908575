/*
 * Builds the text of one model in a StringBuilder that it shares with the models nested in it. The
 * constructor opens the brace, Field and Secret each add a name with a value or mask, and End
 * closes the brace, so they have to be called in that order. Name sets the comma and line break
 * before a field; nested models are printed through their ToFormatString with a deeper indent.
 * Line breaks and tabs appear only when isPretty is set.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text;

namespace Sunderbow.ProtoGen;

/// <summary>What generated models print themselves with: every field, on one line or indented with tabs. Nothing reads the text back.</summary>
public ref struct ModelText
{
    readonly StringBuilder builder;
    readonly bool isPretty;
    readonly int indent;
    /// <summary>
    /// A copy of this struct has its own flag, so keep writing through one instance, or a comma may
    /// be lost.
    /// </summary>
    bool hasFields;

    public ModelText(StringBuilder builder, bool isPretty, int indent)
    {
        this.builder = builder;
        this.isPretty = isPretty;
        this.indent = indent;

        // A model writes the tabs before its own brace, which is why AppendModels only breaks the
        // line with Line(0).
        if (isPretty)
            builder.Append('\t', indent);
        builder.Append('{');
    }

    public void Field(string name, object? value)
    {
        Name(name);
        Append(value);
    }

    public void Field(string name, string? value)
    {
        Name(name);
        // A null string prints as an empty one, whereas a null model or list prints as null.
        Append(value ?? "");
    }

    /// <summary>
    /// Without this overload a byte array would bind to the IEnumerable one and print number by
    /// number.
    /// </summary>
    public void Field(string name, byte[]? value)
    {
        Name(name);
        Append(value);
    }

    public void Field(string name, ProtoGenModelBase? value)
    {
        Name(name);
        AppendModel(value, indent + 1);
    }

    public void Field(string name, IEnumerable? list)
    {
        Name(name);
        if (list is null)
            builder.Append("null");
        else
            AppendList(list);
    }

    /// <summary>Shows that there is a field, and nothing of what it holds.</summary>
    public void Secret(string name)
    {
        Name(name);
        builder.Append("\"****\"");
    }

    public readonly void End()
    {
        Line(indent);
        builder.Append('}');
    }

    void Name(string name)
    {
        if (hasFields)
            builder.Append(',');
        hasFields = true;

        Line(indent + 1);
        builder.Append('"').Append(name).Append("\":");
    }

    readonly void AppendList(IEnumerable list)
    {
        builder.Append('[');
        // IEnumerable is covariant, so a list of a derived model type matches too.
        if (list is IEnumerable<ProtoGenModelBase?> models)
            AppendModels(models.ToArray());
        else
            AppendValues(list);
        Line(indent + 1);
        builder.Append(']');
    }

    readonly void AppendModels(ProtoGenModelBase?[] models)
    {
        Line(0);
        for (var i = 0; i < models.Length; i++)
        {
            AppendModel(models[i], indent + 2);
            if (i < models.Length - 1)
                builder.Append(',');
            Line(0);
        }
    }

    readonly void AppendValues(IEnumerable values)
    {
        Line(indent + 2);
        var separator = "";
        foreach (var value in values)
        {
            builder.Append(separator);
            Append(value);
            separator = ",";
        }
    }

    readonly void AppendModel(ProtoGenModelBase? model, int indent)
    {
        if (model is null)
            builder.Append("null");
        else
            model.ToFormatString(builder, isPretty, indent);
    }

    readonly void Append(object? value)
    {
        switch (value)
        {
            case string or DateTime:
                builder.Append(CultureInfo.InvariantCulture, $"\"{value}\"");
                break;
            case byte[]:
                builder.Append("bytes");
                break;
            default:
                // Null lands here and prints nothing. The invariant culture keeps 1.5 from
                // becoming 1,5 on some machines.
                builder.Append(CultureInfo.InvariantCulture, $"{value}");
                break;
        }
    }

    readonly void Line(int tabs)
    {
        if (isPretty)
            builder.Append('\n').Append('\t', tabs);
    }
}
