using System;
using System.Buffers;
using System.Runtime.InteropServices;
using K4os.Compression.LZ4;

namespace Engine;

/// <summary>
/// Memory outside the collector's reach, for great pictures that are soon on the device: in its own heap they would leave gaps. What is
/// never freed goes with whoever held it.
/// </summary>
sealed unsafe class LooseBytes(int size) : MemoryManager<byte>
{
    readonly Block block = new(size);

    /// <summary>Unpacks what LZ4 has packed.</summary>
    public static ReadOnlyMemory<byte> Unpack(ReadOnlyMemory<byte> packed, int size)
    {
        var all = new LooseBytes(size).Memory;
        return LZ4Codec.Decode(packed.Span, all.Span) == size ? all : throw StoreReader.Damaged();
    }

    /// <summary>Frees the memory below some bytes at once, if it is of this kind. Nobody else may hold it.</summary>
    public static void Free(ReadOnlyMemory<byte> bytes)
    {
        if (MemoryMarshal.TryGetMemoryManager(bytes, out LooseBytes? owner))
            ((IDisposable)owner).Dispose();
    }

    public override Span<byte> GetSpan() => new(block.Start, size);

    public override MemoryHandle Pin(int elementIndex = 0) => new(block.Start + elementIndex, pinnable: this);

    public override void Unpin()
    {
    }

    protected override void Dispose(bool disposing) => block.Dispose();

    sealed class Block : SafeHandle
    {
        readonly int size;

        public Block(int size) : base(0, ownsHandle: true)
        {
            this.size = size;
            SetHandle((nint)NativeMemory.Alloc((nuint)size));
            GC.AddMemoryPressure(Math.Max(1, size));
        }

        public override bool IsInvalid => handle == 0;

        public byte* Start => IsClosed ? throw new ObjectDisposedException(nameof(LooseBytes)) : (byte*)handle;

        protected override bool ReleaseHandle()
        {
            NativeMemory.Free((void*)handle);
            GC.RemoveMemoryPressure(Math.Max(1, size));
            return true;
        }
    }
}
