using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Quorvane.Content;

/// <summary>A number for any content, which changes with every value in it.</summary>
public static class ContentDigest
{
    private static readonly JsonSerializerOptions s_options = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true, // they only repeat what the fields say
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new CharAsNumber() },
    };

    public static uint Calc(params object?[] content)
    {
        byte[] digest = MD5.HashData(JsonSerializer.SerializeToUtf8Bytes(content, s_options));
        return BinaryPrimitives.ReadUInt32LittleEndian(digest);
    }

    /// <summary>Operators share their place with numbers, whose bits needn't be a character.</summary>
    private sealed class CharAsNumber : JsonConverter<char>
    {
        public override char Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
            (char)reader.GetUInt16();

        public override void Write(Utf8JsonWriter writer, char value, JsonSerializerOptions options) =>
            writer.WriteNumberValue(value);
    }
}
